import { createStore } from 'zustand/vanilla';

import {
  getInstantMessageHistory,
  getInstantMessageInstructMessages,
  getInstantMessageopenAPInew,
  postInstantMessageSend,
  putInstantmessageObjectObjectIdRead,
  type InstantMessage,
} from '@/services/messagecenter/instantMessage';
import { getMessageSession, type MessageSession } from '@/services/messagecenter/messageSession';
import { getAmUserAll, type User } from '@/services/permissioncenter/amUser';
import { asList } from '@/utils/asList';
import { dataOf, isWithoutData } from '@/utils/request';

import { globalStore } from './globalStore';
import {
  addPulledMessages,
  addPulledSessions,
  keepFirst,
  markAsRead,
  newestFirst,
  putSentMessage,
  sessionId,
} from './messageLists';

type MessageState = {
  /** A page of the history is loading, or a picture is being sent. */
  listIsLoading: boolean;
  /** The conversations, one for each partner or group. */
  messageList: MessageSession[];
  /** Where somebody has named the user, in the order in which the message centre shows it. */
  mentionList: MessageSession[];
  /** The open conversation. */
  chatIngInfo: MessageSession | null;
  /** What is held of each conversation, oldest first, by its object id; and so the next two. */
  chatHistory: Record<string, InstantMessage[] | undefined>;
  /** Its first page has been loaded. */
  chatIsGetHistory: Record<string, boolean | undefined>;
  /** The platform holds older messages than these. */
  chatHistoryIsAll: Record<string, boolean | undefined>;
  /** Everybody who can be mentioned. */
  allUserList: User[];
  /** Where the last pull ended; the next one goes on from there. */
  laseGetNewMessageId: string;

  messageInit: () => Promise<void>;
  /** Pulls what has arrived since the last pull. */
  getNewMessage: () => Promise<void>;
  changeChatInfo: (session: MessageSession) => void;
  clearChatInfo: () => void;
  /** Loads the newest messages once. Resolves to how many are held, 0 after a failure. */
  loadMessageList: (objectId: string) => Promise<number>;
  /** Loads older messages of the open conversation. Resolves to their number, if any were loaded. */
  loadNextMessageList: () => Promise<number | undefined>;
  /** Shows a message that is about to be sent, in the open conversation unless told otherwise. */
  addLocalMessage: (message: InstantMessage, to?: MessageSession | null) => void;
  /**
   * Sends HTML to the open conversation unless told otherwise. The platform's copy takes the place of
   * the local one, wherever the user is by then; a failure removes the local one and rejects.
   */
  sendMessage: (
    detail: string,
    instructObjects?: string[],
    localId?: string,
    to?: MessageSession | null,
  ) => Promise<InstantMessage | undefined>;
  handleReadMessage: (objectId: string) => Promise<void>;
  getMotionMessageInstructMessages: () => Promise<void>;
  getAllUserList: () => Promise<void>;
  changeLoading: (listIsLoading: boolean) => void;
  getUuid: () => string;
};

export const messageStore = createStore<MessageState>((write, get) => {
  type Change = Partial<MessageState>;
  /** What arrives after the sign-out is for nobody. */
  const set = (change: Change | ((state: MessageState) => Change)) => {
    if (globalStore.getState().token) write(change);
  };
  const changeHistory = (id: string, change: (held: InstantMessage[]) => InstantMessage[]) =>
    set(({ chatHistory }) => ({
      chatHistory: { ...chatHistory, [id]: change(chatHistory[id] ?? []) },
    }));

  return {
    listIsLoading: false,
    messageList: [],
    mentionList: [],
    chatIngInfo: null,
    chatHistory: {},
    chatIsGetHistory: {},
    chatHistoryIsAll: {},
    allUserList: [],
    laseGetNewMessageId: '',

    messageInit: async () => {
      const sessions = await getMessageSession();
      if (isWithoutData(sessions) || sessions.length === 0) return;
      set({ messageList: keepFirst(sessions, sessionId) });
    },

    getNewMessage: async () => {
      const lastMessage = get().laseGetNewMessageId;
      try {
        const reply = await getInstantMessageopenAPInew({ clientCode: 'mobile', lastMessage });
        const news = dataOf(reply);
        // Another pull was faster and has brought these: what is newer still is asked for again.
        if (get().laseGetNewMessageId !== lastMessage) return get().getNewMessage();
        const pulled = [...(news?.messageSessions ?? [])].sort(newestFirst);
        set(({ messageList, chatHistory }) => ({
          laseGetNewMessageId: news?.lastMessageId || lastMessage,
          messageList: addPulledSessions(messageList, pulled),
          chatHistory: addPulledMessages(chatHistory, pulled),
        }));
        if (pulled.length > 0) void get().getMotionMessageInstructMessages();
        const open = get().chatIngInfo;
        if (open) void get().handleReadMessage(open.object.id);
      } catch (failure) {
        console.warn('New messages were not pulled', failure);
      }
    },

    changeChatInfo: (chatIngInfo) => set({ chatIngInfo }),
    clearChatInfo: () => set({ chatIngInfo: null }),

    loadMessageList: async (objectId) => {
      const before = get().chatHistory[objectId] ?? [];
      if (!objectId || get().chatIsGetHistory[objectId]) return before.length;
      set({ listIsLoading: true });
      try {
        const page = dataOf(await getInstantMessageHistory({ objectId, count: 10 }));
        const messages = [...(page?.messages ?? [])].reverse();
        set(({ chatHistory, chatIsGetHistory, chatHistoryIsAll }) => {
          const arrived = (chatHistory[objectId] ?? []).filter((held) => !before.includes(held));
          return {
            chatHistory: { ...chatHistory, [objectId]: keepFirst([...messages, ...arrived], byId) },
            chatIsGetHistory: { ...chatIsGetHistory, [objectId]: true },
            chatHistoryIsAll: { ...chatHistoryIsAll, [objectId]: page?.hasNextData ?? false },
          };
        });
        return messages.length;
      } catch (failure) {
        console.warn('The conversation was not loaded', failure);
        return 0;
      } finally {
        set({ listIsLoading: false });
      }
    },

    loadNextMessageList: async () => {
      const { chatIngInfo, chatHistory } = get();
      if (!chatIngInfo || !hasNextStatus(get())) return undefined;
      const objectId = chatIngInfo.object.id;
      set({ listIsLoading: true });
      try {
        const reply = await getInstantMessageHistory({
          objectId,
          count: 20,
          previousMessageId: chatHistory[objectId]?.[0]?.id,
        });
        const page = dataOf(reply);
        const older = [...(page?.messages ?? [])].reverse();
        changeHistory(objectId, (held) => keepFirst([...older, ...held], byId));
        set(({ chatHistoryIsAll }) => ({
          chatHistoryIsAll: { ...chatHistoryIsAll, [objectId]: page?.hasNextData ?? false },
        }));
        return older.length;
      } catch (failure) {
        console.warn('Older messages were not loaded', failure);
        return undefined;
      } finally {
        // The list needs a moment to lay the new rows out before it may ask again.
        setTimeout(() => set({ listIsLoading: false }), 200);
      }
    },

    addLocalMessage: (message, to = get().chatIngInfo) => {
      if (to) changeHistory(to.object.id, (held) => [...held, message]);
    },

    sendMessage: async (detail, instructObjects = [], localId, to = get().chatIngInfo) => {
      if (!to) return undefined;
      const { object } = to;
      try {
        const sent = await postInstantMessageSend({
          client: { code: 'website', messageSendTime: dateTime(new Date()) },
          receiver: object,
          content: { detail, type: 2 },
          instructObjects,
        });
        // Then a pull brings the platform's copy, which takes the place of the local one.
        if (isWithoutData(sent)) {
          changeHistory(object.id, (held) => held.filter(({ id }) => id !== localId));
          await get().getNewMessage();
          return undefined;
        }
        changeHistory(object.id, (held) => putSentMessage(held, sent, localId));
        set(({ messageList }) => ({
          messageList: messageList
            .map((session) =>
              session.object.id === object.id
                ? {
                    ...session,
                    latestMessageTime: sent.status.sendTime,
                    latestMessageTitle: sent.content.detail,
                  }
                : session,
            )
            .sort(newestFirst),
        }));
        return sent;
      } catch (failure) {
        changeHistory(object.id, (held) => held.filter(({ id }) => id !== localId));
        throw failure;
      }
    },

    handleReadMessage: async (objectId) => {
      try {
        await putInstantmessageObjectObjectIdRead({ objectId });
        set(({ messageList }) => ({ messageList: markAsRead(messageList, objectId) }));
      } catch (failure) {
        console.warn('The conversation was not marked as read', failure);
      }
    },

    getMotionMessageInstructMessages: async () => {
      try {
        const mentions = await getInstantMessageInstructMessages({});
        set({ mentionList: asList(mentions).reverse() });
      } catch (failure) {
        console.warn('The mentions were not loaded', failure);
      }
    },

    getAllUserList: async () => {
      if (get().allUserList.length > 0) return;
      const allUserList = await getAmUserAll();
      if (!isWithoutData(allUserList)) set({ allUserList });
    },

    changeLoading: (listIsLoading) => set({ listIsLoading }),

    getUuid: () =>
      'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (digit) => {
        const random = Math.floor(Math.random() * 16);
        return (digit === 'x' ? random : 8 + (random % 4)).toString(16);
      }),
  };
});

// The conversations belong to one session, also when another one takes over without a sign-out.
globalStore.subscribe(({ token }, before) => {
  if (token !== before.token) messageStore.setState(messageStore.getInitialState(), true);
});

/** The open conversation has older messages on the platform. */
export const hasNextStatus = ({ chatIngInfo, chatHistoryIsAll }: MessageState) =>
  (chatIngInfo && chatHistoryIsAll[chatIngInfo.object.id]) ?? false;

const byId = ({ id }: InstantMessage) => id;

/** "2026-05-01 09:30:00" in the phone's own time. */
function dateTime(date: Date): string {
  const two = (part: number) => String(part).padStart(2, '0');
  const day = [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join('-');
  return `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`;
}
