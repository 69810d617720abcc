import type { UploadedFile } from '@/components/FilePicker/OSSClient';
import { Toast } from '@/components/Toast/Toast';
import type { MessageSession } from '@/services/messagecenter/messageSession';
import { globalStore } from '@/store/globalStore';
import { messageStore } from '@/store/messageStore';
import { userStore } from '@/store/userStore';
import { formatDate } from '@/utils/format';
import { attachmentBody, textBody } from '@/utils/messageBody';

import { draftOf, drafts } from './drafts';
import { emptyValue } from './mentions';
import { findOutAboutReturned, giveBack } from './returned';

/**
 * Sends the draft of a conversation. A draft that couldn't be sent is there again, in front of what
 * has been typed since. `onShown` runs as soon as the conversation shows the message.
 */
export async function sendText(to: MessageSession, onShown: () => void): Promise<void> {
  const objectId = to.object.id;
  const isBlank = () => !draftOf(objectId).displayText.trim();
  if (!isBlank()) await findOutAboutReturned(objectId);
  if (isBlank()) return;
  const draft = draftOf(objectId);
  const body = textBody(draft.displayText, draft.mentions);
  const mentionedIds = draft.mentions.map(({ id }) => id);
  drafts.setState({ [objectId]: emptyValue });
  const { token } = globalStore.getState();
  if (await send(to, body, mentionedIds, onShown)) return;
  const current = globalStore.getState().token;
  // Somebody else who has signed in meanwhile doesn't get the text. After a refused session nobody is signed in
  // yet, and the drafts keep it for its writer.
  if (!current || current === token) giveBack(objectId, draft, body);
  // Perhaps it was only the reply that got lost.
  if (current) await messageStore.getState().getNewMessage();
}

/** Sends uploaded pictures as a message of their own; the draft stays. */
export async function sendPictures(
  to: MessageSession,
  files: UploadedFile[],
  onShown: () => void,
): Promise<boolean> {
  const { changeLoading } = messageStore.getState();
  changeLoading(true);
  const isSent = await send(to, attachmentBody(files), [], onShown);
  changeLoading(false);
  return isSent;
}

/** Whether the platform has taken the message. If not, the user has been told. */
async function send(
  to: MessageSession,
  detail: string,
  mentionedIds: string[],
  onShown: () => void,
): Promise<boolean> {
  const { addLocalMessage, getUuid, sendMessage } = messageStore.getState();
  const { id: userId = '', nickName, headImgUrl } = userStore.getState().baseInfo;
  const id = getUuid();
  const now = new Date().toISOString();
  const message = {
    id,
    content: { detail },
    sender: { id: userId, displayName: nickName || '管理员', avatar: headImgUrl, isMySelf: true },
    status: { sendTime: formatDate(now), sendTimeLabel: formatDate(now, 'HH:mm') },
  };
  addLocalMessage(message, to);
  onShown();
  try {
    await sendMessage(detail, mentionedIds, id, to);
    return true;
  } catch (failure) {
    console.warn('发送失败', failure);
    // The request client has shown a refusal already. This toast takes the place of that one.
    Toast(typeof failure === 'string' ? failure : '发送失败');
    return false;
  }
}
