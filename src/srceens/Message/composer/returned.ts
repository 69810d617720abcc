import { messageStore } from '@/store/messageStore';
import { createPersonalStore } from '@/store/personal';

import { draftOf, drafts } from './drafts';
import { joinValues, withoutStart, type EditorValue } from './mentions';

type Returned = { draft: EditorValue; detail: string };

/**
 * For each conversation the last message that failed: its text is in the input field again. If only the reply was
 * lost, the message comes with the next new ones. Then its text leaves the field, before anybody sends it twice.
 */
const returned = createPersonalStore<Record<string, Returned | undefined>>(() => ({}));

/** Puts the text of a failed message back into the field, in front of what has been typed since. */
export function giveBack(objectId: string, draft: EditorValue, detail: string): void {
  drafts.setState({ [objectId]: joinValues(draft, draftOf(objectId)) });
  returned.setState({ [objectId]: { draft, detail } });
}

/** To be called before the field is sent: asks for new messages, as the failed one may have arrived after all. */
export async function findOutAboutReturned(objectId: string): Promise<void> {
  if (!returned.getState()[objectId]) return;
  const { changeLoading, getNewMessage } = messageStore.getState();
  changeLoading(true);
  await getNewMessage();
  changeLoading(false);
  returned.setState({ [objectId]: undefined });
}

messageStore.subscribe(({ arrivals }, before) => {
  if (arrivals === before.arrivals) return;
  for (const { object, messages } of arrivals) {
    const sent = returned.getState()[object.id];
    const isTaken = messages.some(
      ({ sender, content }) => sender.isMySelf && content.detail === sent?.detail,
    );
    if (!sent || !isTaken) continue;
    drafts.setState({ [object.id]: withoutStart(draftOf(object.id), sent.draft) });
    returned.setState({ [object.id]: undefined });
  }
});
