import { createStore } from 'zustand/vanilla';

import { onNextPerson } from '@/store/personal';
import { userStore } from '@/store/userStore';

import { emptyValue, type EditorValue } from './mentions';

type Drafts = Record<string, EditorValue | undefined>;

/** What is typed and not yet sent in each conversation, by its object id. */
export const drafts = createStore<Drafts>(() => ({}));

export const draftOf = (objectId: string) => drafts.getState()[objectId] ?? emptyValue;

/** The id of the person who writes the drafts, once it is known. */
let writer = userStore.getState().baseInfo.id;
/** What was typed before a session ended, for its writer alone. */
let kept: { writer?: string; texts: Drafts } = { texts: {} };

onNextPerson(() => {
  if (writer) kept = { writer, texts: drafts.getState() };
  writer = undefined;
  drafts.setState({}, true);
});

userStore.subscribe(({ baseInfo: { id } }) => {
  if (!id || id === writer) return;
  writer = id;
  if (kept.writer === id) drafts.setState((typed) => ({ ...kept.texts, ...typed }));
  kept = { texts: {} };
});
