import { jsonBody, pathQuery, query } from '@/services/operation';

import type { MessageObject, MessageSession } from './messageSession';

export type InstantMessage = {
  id: string;
  content: {
    /** HTML. */
    detail: string;
    title?: string | null;
    messageLevelDescription?: string | null;
  };
  sender: { id: string; displayName: string; avatar?: string | null; isMySelf: boolean };
  status: { sendTime: string; sendTimeLabel: string };
  extraData?: MessageExtraData | null;
};

/** What the cards of the platform's own messages show. */
export type MessageExtraData = {
  /** The notice's id. */
  id?: string | null;
  publishDateTime?: string | null;
  description?: string | null;
  cover?: string | null;
  /** Labels and their texts; those of an approval are HTML. */
  ui?: Record<string, string | null> | null;
  /** Of an approval: 2 pending, 3 approved, 4 rejected, 7 terminated. */
  workflowStatus?: number | null;
  canApproval?: boolean | null;
  /** 1 to 4 on messages about an export. */
  operationType?: number | null;
  /** Of an export: 1 running, 2 done, 3 partly done, 4 failed. */
  stepStatus?: number | null;
  fileUrl?: string | null;
};

/** The newest message comes first. */
type History = { messages?: InstantMessage[] | null; hasNextData?: boolean };

/** The conversations with new messages, each with only these and with their count. */
type News = {
  lastMessageId: string;
  messageSessions?: (MessageSession & { messages?: InstantMessage[] | null })[] | null;
};

type OutgoingMessage = {
  client: { code: string; messageSendTime: string };
  receiver: MessageObject;
  content: { detail: string; type: number };
  /** The ids of the mentioned users. */
  instructObjects: string[];
};

export const getInstantMessageHistory = query<
  { objectId: string; count: number; previousMessageId?: string },
  History
>('GET', '/api/messagecenter/instant-message/history');
export const getInstantMessageopenAPInew = query<{ clientCode: string; lastMessage: string }, News>(
  'GET',
  '/api/messagecenter/instant-message/new',
);
export const getInstantMessageInstructMessages = query<object, MessageSession[]>(
  'GET',
  '/api/messagecenter/instant-message/instruct-messages',
);
export const postInstantMessageSend = jsonBody<OutgoingMessage, InstantMessage>(
  '/api/messagecenter/instant-message/send',
);
export const putInstantmessageObjectObjectIdRead = pathQuery<'objectId', void>(
  'PUT',
  '/api/messagecenter/instantmessage/object/<objectId>/read',
);
export const getInstantMessageContext = query('GET', '/api/messagecenter/instant-message/context');
export const getInstantMessageTimeFrameObjectId = pathQuery<'objectId'>(
  'GET',
  '/api/messagecenter/instant-message/time-frame/<objectId>',
);
