import { createPersonalStore } from '@/store/personal';

import { emptyValue, type EditorValue } from './mentions';

/** What is typed and not yet sent in each conversation, by its object id. */
export const drafts = createPersonalStore<Record<string, EditorValue | undefined>>(() => ({}));

export const draftOf = (objectId: string) => drafts.getState()[objectId] ?? emptyValue;
