import { getInstantMessageopenAPInew } from '@/services/messagecenter/instantMessage';
import { getMessageSession, type MessageSession } from '@/services/messagecenter/messageSession';
import { isWithoutData } from '@/utils/request';

import { createPersonalStore } from './personal';

type MessageState = {
  /** The conversations, newest first, one for each partner or group. */
  messageList: MessageSession[];
  unReadMessageList: MessageSession[];
  /** Where the last pull ended; the next one goes on from there. */
  laseGetNewMessageId: string;
  messageInit: () => Promise<void>;
  getNewMessage: () => Promise<void>;
};

export const messageStore = createPersonalStore<MessageState>((set, get) => ({
  messageList: [],
  unReadMessageList: [],
  laseGetNewMessageId: '',
  messageInit: async () => {
    const sessions = await getMessageSession();
    if (!isWithoutData(sessions) && sessions.length > 0) set({ messageList: unique(sessions) });
  },
  getNewMessage: async () => {
    try {
      const news = await getInstantMessageopenAPInew({
        clientCode: 'mobile',
        lastMessage: get().laseGetNewMessageId,
      });
      const messageList = merge(news.messageSessions ?? [], get().messageList);
      set({
        messageList,
        unReadMessageList: messageList.filter((session) => (session.unReadCount ?? 0) > 0),
        laseGetNewMessageId: news.lastMessageId ?? '',
      });
    } catch (failure) {
      console.error('New messages were not pulled', failure);
    }
  },
}));

/** What was pulled replaces what was held of the same conversation; its unread messages add up. */
function merge(pulled: MessageSession[], held: MessageSession[]): MessageSession[] {
  const unread = new Map(held.map((session) => [session.object.id, session.unReadCount ?? 0]));
  const counted = pulled.map((session) => ({
    ...session,
    unReadCount: (session.unReadCount ?? 0) + (unread.get(session.object.id) ?? 0),
  }));
  return unique(
    [...counted, ...held].sort(
      (a, b) => Date.parse(b.latestMessageTime) - Date.parse(a.latestMessageTime),
    ),
  );
}

/** The first of several entries for one conversation stays. */
function unique(sessions: MessageSession[]): MessageSession[] {
  const seen = new Set<string>();
  return sessions.filter(({ object }) => !seen.has(object.id) && seen.add(object.id));
}
