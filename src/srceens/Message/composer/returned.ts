import { messageStore } from '@/store/messageStore';
import { createPersonalStore } from '@/store/personal';

import { draftOf, drafts } from './drafts';
import { joinValues, withoutStart, type EditorValue } from './mentions';

type Returned = { draft: EditorValue; detail: string };

/**
 * What got no reply and stands in its field again, by its conversation. The platform may have taken it
 * all the same: then a pull brings it, and it leaves the field before anybody sends it twice.
 */
const returned = createPersonalStore<Record<string, Returned | undefined>>(() => ({}));

/** In front of what has been typed since. */
export function giveBack(objectId: string, draft: EditorValue, detail: string): void {
  drafts.setState({ [objectId]: joinValues(draft, draftOf(objectId)) });
  returned.setState({ [objectId]: { draft, detail } });
}

/** To be called before the field is sent. */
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
