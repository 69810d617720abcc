import { noParameters } from '@/services/operation';

/** Whom a conversation is held with: a person, a group or the platform itself. */
export type MessageObject = {
  id: string;
  type: string | number;
  displayName: string;
  avatar?: string | null;
  /** What the conversation is about: a name and the route of this app that shows it. */
  extraProperties?: { name?: string | null; url?: string | null } | null;
};

export type MessageSession = {
  object: MessageObject;
  latestMessageTime: string;
  latestMessageTimeLabel: string;
  /** HTML. */
  latestMessageTitle?: string | null;
  unReadCount?: number | null;
};

export const getMessageSession = noParameters<MessageSession[]>(
  'GET',
  '/api/messagecenter/message-session',
);
