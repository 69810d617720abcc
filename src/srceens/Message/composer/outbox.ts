import { uploaded, type UploadState } from '@/components/FilePicker/uploads';
import type { PickedFile } from '@/device/pickers';
import type { MessageSession } from '@/services/messagecenter/messageSession';
import { messageStore } from '@/store/messageStore';
import { createPersonalStore } from '@/store/personal';
import { attachmentBody } from '@/utils/messageBody';

import { sendPictures } from './send';

type Outgoing = {
  file: PickedFile;
  /** "done" as long as the conversation shows it as a message. */
  state: UploadState;
  /** The text of the message that the last try has sent. It tells whether the picture has arrived after all. */
  detail?: string;
};

/** The pictures that were picked for a conversation and aren't sent yet, by its object id. */
export const outbox = createPersonalStore<Record<string, Outgoing[] | undefined>>(() => ({}));

const picturesOf = (objectId: string) => outbox.getState()[objectId] ?? [];

function keep(objectId: string, isKept: (picture: Outgoing) => boolean): void {
  outbox.setState({ [objectId]: picturesOf(objectId).filter(isKept) });
}

export function removePicture(objectId: string, file: PickedFile): void {
  keep(objectId, (picture) => picture.file !== file);
}

/**
 * Sends a picture as a message of its own as soon as it is uploaded, wherever the user is by then. One
 * that couldn't be sent waits for another try.
 */
export async function sendPicture(
  to: MessageSession,
  file: PickedFile,
  onShown: () => void,
): Promise<void> {
  const { id } = to.object;
  const find = () => picturesOf(id).find((picture) => picture.file === file);
  const change = (changes: Partial<Outgoing>) => {
    const changed = (held: Outgoing) => (held.file === file ? { ...held, ...changes } : held);
    outbox.setState({ [id]: picturesOf(id).map(changed) });
  };

  if (find()) change({ state: 'running' });
  else outbox.setState({ [id]: [...picturesOf(id), { file, state: 'running' }] });
  const files = await uploaded([file]).catch(() => null);
  if (!files) return change({ state: 'failed' });
  // Perhaps it was only the reply that got lost the last time.
  if (find()?.detail) await messageStore.getState().getNewMessage();
  if (!find()) return;

  change({ state: 'done', detail: attachmentBody(files) });
  if (await sendPictures(to, files, onShown)) removePicture(id, file);
  else change({ state: 'failed' });
}

messageStore.subscribe(({ arrivals }, before) => {
  if (arrivals === before.arrivals) return;
  for (const { object, messages } of arrivals) {
    if (!outbox.getState()[object.id]) continue;
    const arrived = new Set(messages.map(({ content }) => content.detail));
    keep(object.id, ({ detail }) => !detail || !arrived.has(detail));
  }
});
