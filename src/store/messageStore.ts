import dayjs from 'dayjs';
import { keyBy } from 'es-toolkit/array/keyBy';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { pick } from 'es-toolkit/object/pick';
import { createStore } from 'zustand/vanilla';

import { Toast } from '@/components/Toast/Toast';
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
import { DATE_TIME_FORMAT } from '@/utils/format';
import { dataOf } from '@/utils/request';

import { globalStore } from './globalStore';
import {
  addPulledMessages,
  addPulledSessions,
  dropMessage,
  markAsRead,
  newestFirst,
  putSentMessage,
  readMessages,
  readPulled,
  readSessions,
  sessionId,
  withoutHeld,
  type Pulled,
} from './messageLists';

/** Tells an empty list from one that hasn't come. Once loaded, it stays so. */
type ListStatus = 'loading' | 'loaded' | 'failed';

type MessageState = {
  /** A page of the history is loading, or a picture is being sent. */
  listIsLoading: boolean;
  /** The conversations, one for each partner or group. */
  messageList: MessageSession[];
  messageListStatus: ListStatus;
  /**
   * The day on which the platform wrote its labels for times, such as "09:30" or "昨天 17:40". On the next day they
   * are wrong.
   */
  labelledOn: string;
  /** Where somebody has named the user, in the order in which the message centre shows it. */
  mentionList: MessageSession[];
  mentionListStatus: ListStatus;
  /** The open conversation. */
  chatIngInfo: MessageSession | null;
  /**
   * The messages of each conversation that are here, oldest first. The keys of this record and of the next two are
   * the object ids of the conversations.
   */
  chatHistory: Record<string, InstantMessage[] | undefined>;
  /** The first page of the conversation has been loaded. */
  chatIsGetHistory: Record<string, boolean | undefined>;
  /** The platform holds older messages than these. */
  chatHistoryIsAll: Record<string, boolean | undefined>;
  /** Everybody who can be mentioned. */
  allUserList: User[];
  /** Where the last pull ended; the next one goes on from there. */
  laseGetNewMessageId: string;
  /** What that pull has brought that wasn't here before. */
  arrivals: Pulled[];

  /** The list itself tells of a failure, and the next pull that arrives tries again. */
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
   * the local one, wherever the user is by then; a failure removes the local one and rejects. When only
   * the reply was lost, a later pull brings the copy all the same.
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

  /** Sent messages whose reply had no data. They stay on the screen until a pull brings the platform's copies. */
  let uncopied: { objectId: string; localId?: string }[] = [];

  /**
   * Gets the labels of the new day. The open conversation keeps its place, and any other is loaded again when it is
   * opened next.
   */
  const renewLabels = async () => {
    const { chatIngInfo, chatIsGetHistory, chatHistory } = get();
    const objectId = chatIngInfo?.object.id ?? '';
    set({ chatIsGetHistory: pick(chatIsGetHistory, [objectId]) });
    void get().getMotionMessageInstructMessages();
    const count = chatHistory[objectId]?.length;
    if (!count) return;
    const page = dataOf(await getInstantMessageHistory({ objectId, count }));
    const renewed = keyBy(readMessages(page?.messages), byId);
    changeHistory(objectId, (held) => held.map((message) => renewed[message.id] ?? message));
  };

  let failedPulls = 0;
  /** One lost reply is no outage, and an outage is told of once. */
  const tellOfFailedPull = (failure: unknown) => {
    if (typeof failure !== 'string') return console.error(failure);
    failedPulls += 1;
    if (failedPulls !== 2 || !globalStore.getState().token) return;
    console.warn('New messages are not pulled', failure);
    Toast(failure);
  };

  return {
    listIsLoading: false,
    messageList: [],
    messageListStatus: 'loading',
    labelledOn: '',
    mentionList: [],
    mentionListStatus: 'loading',
    chatIngInfo: null,
    chatHistory: {},
    chatIsGetHistory: {},
    chatHistoryIsAll: {},
    allUserList: [],
    laseGetNewMessageId: '',
    arrivals: [],

    messageInit: async () => {
      try {
        const reply = await getMessageSession({ isQuiet: true });
        const sessions = uniqBy(readSessions(reply), sessionId);
        if (isOutdated(get())) renewLabels().catch(console.warn);
        set(({ messageList }) => ({
          messageList: sessions.length > 0 ? sessions : messageList,
          messageListStatus: 'loaded',
          labelledOn: today(),
        }));
      } catch (failure) {
        set(({ messageListStatus }) => ({ messageListStatus: withFailure(messageListStatus) }));
        throw failure;
      }
    },

    getNewMessage: async () => {
      const lastMessage = get().laseGetNewMessageId;
      const copied = uncopied;
      try {
        const reply = await getInstantMessageopenAPInew(
          { clientCode: 'mobile', lastMessage },
          { isQuiet: true },
        );
        failedPulls = 0;
        if (isListDue(get())) {
          get()
            .messageInit()
            .catch(() => {});
        }
        const news = dataOf(reply);
        // Another pull was faster and has brought these: what is newer still is asked for again.
        if (get().laseGetNewMessageId !== lastMessage) return get().getNewMessage();
        const pulled = readPulled(news?.messageSessions).sort(newestFirst);
        uncopied = uncopied.filter((message) => !copied.includes(message));
        set(({ messageList, chatHistory }) => ({
          laseGetNewMessageId: news?.lastMessageId || lastMessage,
          messageList: addPulledSessions(messageList, pulled),
          chatHistory: addPulledMessages(copied.reduce(dropMessage, chatHistory), pulled),
          arrivals: withoutHeld(pulled, chatHistory),
        }));
        if (pulled.length > 0) void get().getMotionMessageInstructMessages();
        const open = get().chatIngInfo?.object.id;
        if (open && pulled.some((session) => sessionId(session) === open)) {
          void get().handleReadMessage(open);
        }
      } catch (failure) {
        tellOfFailedPull(failure);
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
        const messages = readMessages(page?.messages).reverse();
        set(({ chatHistory, chatIsGetHistory, chatHistoryIsAll }) => {
          const arrived = (chatHistory[objectId] ?? []).filter((held) => !before.includes(held));
          return {
            chatHistory: { ...chatHistory, [objectId]: uniqBy([...messages, ...arrived], byId) },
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
        const older = readMessages(page?.messages).reverse();
        changeHistory(objectId, (held) => uniqBy([...older, ...held], byId));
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
        const reply = await postInstantMessageSend({
          client: { code: 'website', messageSendTime: dayjs().format(DATE_TIME_FORMAT) },
          receiver: object,
          content: { detail, type: 2 },
          instructObjects,
        });
        const [sent] = readMessages([dataOf(reply)]);
        if (!sent) {
          uncopied = [...uncopied, { objectId: object.id, localId }];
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
        set(({ chatHistory }) => ({
          chatHistory: dropMessage(chatHistory, { objectId: object.id, localId }),
        }));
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
        const mentions = readSessions(await getInstantMessageInstructMessages({}));
        set({ mentionList: mentions.reverse(), mentionListStatus: 'loaded' });
      } catch (failure) {
        console.warn('The mentions were not loaded', failure);
        set(({ mentionListStatus }) => ({ mentionListStatus: withFailure(mentionListStatus) }));
      }
    },

    getAllUserList: async () => {
      if (get().allUserList.length > 0) return;
      const users = asList(await getAmUserAll());
      set({ allUserList: users.filter((user) => user?.id) });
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

/**
 * For a start and a sign-in. The first pull only says where the next one begins: sent later, it would leave out
 * what arrives until then.
 */
export function startMessages(): void {
  const { getNewMessage, messageInit } = messageStore.getState();
  void getNewMessage();
  messageInit().catch(console.error);
}

/** The open conversation has older messages on the platform. */
export const hasNextStatus = ({ chatIngInfo, chatHistoryIsAll }: MessageState) =>
  (chatIngInfo && chatHistoryIsAll[chatIngInfo.object.id]) ?? false;

const byId = ({ id }: InstantMessage) => id;

/** For the platform a day is one in Shanghai, wherever the phone is. */
const today = () => new Date(Date.now() + 8 * 3_600_000).toISOString().slice(0, 10);

const isOutdated = ({ labelledOn }: MessageState) => labelledOn !== '' && labelledOn !== today();

/** The conversations have not come, or still call yesterday's messages those of today. */
export const isListDue = (state: MessageState) =>
  state.messageListStatus === 'failed' || isOutdated(state);

const withFailure = (status: ListStatus): ListStatus => (status === 'loaded' ? status : 'failed');
