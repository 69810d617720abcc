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

import { globalStore } from './globalStore';
import { messageStore } from './messageStore';

jest.mock('@/components/Toast/Toast', () => ({ Toast: jest.fn() }));
jest.mock('@/services/messagecenter/instantMessage');
jest.mock('@/services/messagecenter/messageSession');

const session = (id: string, clock: string, unReadCount?: number): MessageSession => ({
  object: { id, type: '1', displayName: id },
  latestMessageTime: `2026-05-01T${clock}:00Z`,
  latestMessageTimeLabel: clock,
  unReadCount,
});
const message = (id: string, clock = '09:00'): InstantMessage => ({
  id,
  content: { detail: id },
  sender: { id: 'a', displayName: 'a', isMySelf: false },
  status: { sendTime: `2026-05-01T${clock}:00Z`, sendTimeLabel: clock },
});

const news = jest.mocked(getInstantMessageopenAPInew);
const history = jest.mocked(getInstantMessageHistory);
const post = jest.mocked(postInstantMessageSend);
const state = () => messageStore.getState();
const held = (id: string) => state().chatHistory[id]?.map((one) => one.id);
const listed = () => state().messageList.map(({ object, unReadCount }) => [object.id, unReadCount]);

/** A reply that comes when it is told to. */
function later<Value>() {
  let resolve = (_value: Value) => {};
  const reply = new Promise<Value>((done) => (resolve = done));
  return { reply, resolve };
}

beforeEach(async () => {
  jest.resetAllMocks();
  jest.mocked(getInstantMessageInstructMessages).mockResolvedValue([]);
  jest.mocked(putInstantmessageObjectObjectIdRead).mockResolvedValue(undefined);
  jest
    .mocked(getMessageSession)
    .mockResolvedValue([session('a', '10:00', 2), session('b', '09:00')]);
  globalStore.setState({ token: '' });
  globalStore.setState({ token: 'token' });
  await state().messageInit();
});

test('pulls that overlap count every message once, and none is lost', async () => {
  const first = { lastMessageId: '7', messageSessions: [session('b', '11:00', 3)] };
  const slow = later<typeof first>();
  news.mockReturnValueOnce(slow.reply).mockResolvedValueOnce(first);
  // Somebody has taken back what was the newest message.
  news.mockResolvedValueOnce({ lastMessageId: '', messageSessions: [session('a', '08:00', 1)] });
  const slowPull = state().getNewMessage();
  await state().getNewMessage();
  slow.resolve({ ...first, lastMessageId: '8' });
  await slowPull;
  expect(listed()).toEqual([
    ['b', 3],
    ['a', 3],
  ]);
  expect(news.mock.calls.map(([asked]) => asked?.lastMessage)).toEqual(['', '', '7']);
  expect(state().laseGetNewMessageId).toBe('7');
});

test('the first page replaces what pulls had brought, but not what came since it was asked for', async () => {
  const pull = (id: string) => {
    const messages = [message(id)];
    news.mockResolvedValueOnce({
      lastMessageId: id,
      messageSessions: [{ ...session('a', '11:00'), messages }],
    });
    return state().getNewMessage();
  };
  await pull('4');
  const page = later<{ messages: InstantMessage[]; hasNextData: boolean }>();
  history.mockReturnValueOnce(page.reply);
  const load = state().loadMessageList('a');
  await pull('6');
  page.resolve({ messages: ['5', '4', '3'].map((id) => message(id)), hasNextData: true });
  expect(await load).toBe(3);
  expect(held('a')).toEqual(['3', '4', '5', '6']);

  state().changeChatInfo(session('a', '11:00'));
  history.mockResolvedValueOnce({ messages: ['3', '2'].map((id) => message(id)) });
  await state().loadNextMessageList();
  expect(held('a')).toEqual(['2', '3', '4', '5', '6']);
  expect(await state().loadNextMessageList()).toBeUndefined();
  expect(history).toHaveBeenCalledTimes(2);
});

test.each([
  { name: 'taken', isTaken: true, expected: ['sent', 'next'] },
  { name: 'refused', isTaken: false, expected: ['next'] },
])('a message $name after its conversation was left is looked after there', async (row) => {
  const reply = later<InstantMessage>();
  post.mockReturnValueOnce(reply.reply.then((sent) => (row.isTaken ? sent : Promise.reject('no'))));
  state().changeChatInfo(session('b', '09:00'));
  state().addLocalMessage(message('local'));
  const sending = state().sendMessage('text', [], 'local').catch(String);
  state().addLocalMessage(message('next'));
  state().changeChatInfo(session('a', '10:00'));
  reply.resolve(message('sent', '13:00'));
  await sending;
  expect(held('b')).toEqual(row.expected);
  expect(held('a')).toBeUndefined();
  expect(listed()[0][0]).toBe(row.isTaken ? 'b' : 'a');
});

test('an empty reply keeps the conversations, a sign-out drops them and what comes after it', async () => {
  jest.mocked(getMessageSession).mockResolvedValueOnce([]);
  await state().messageInit();
  expect(listed()).toHaveLength(2);
  const loading = state().messageInit();
  globalStore.setState({ token: '' });
  await loading;
  expect(listed()).toEqual([]);
});

test('an outage is told of once, and one lost reply not at all', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const pullAll = async (...replies: boolean[]) => {
    for (const isThere of replies) {
      if (isThere) news.mockResolvedValueOnce({ lastMessageId: '1' });
      else news.mockRejectedValueOnce('连接错误');
      await state().getNewMessage();
    }
  };
  await pullAll(false, true, false, true);
  expect(Toast).not.toHaveBeenCalled();
  await pullAll(false, false, false, false);
  expect(jest.mocked(Toast).mock.calls).toEqual([['连接错误']]);
  await pullAll(true, false, false);
  expect(Toast).toHaveBeenCalledTimes(2);
  expect(warn).toHaveBeenCalledTimes(2);
});

test('the open conversation is marked as read when a message has come for it', async () => {
  state().changeChatInfo(session('a', '10:00'));
  for (const messageSessions of [[], [session('b', '11:00')], [session('a', '12:00', 1)]]) {
    expect(putInstantmessageObjectObjectIdRead).not.toHaveBeenCalled();
    news.mockResolvedValueOnce({ lastMessageId: '1', messageSessions });
    await state().getNewMessage();
  }
  expect(putInstantmessageObjectObjectIdRead).toHaveBeenCalledWith({ objectId: 'a' });
});

test('a message whose reply has no data stays until a pull brings the copy', async () => {
  // This pull was asked for before the message was sent, and knows nothing of it.
  const early = later<{ lastMessageId: string }>();
  news.mockReturnValueOnce(early.reply).mockRejectedValueOnce('连接错误');
  const earlyPull = state().getNewMessage();
  state().changeChatInfo(session('a', '10:00'));
  state().addLocalMessage(message('local'));
  post.mockResolvedValueOnce(null as never);
  await state().sendMessage('text', [], 'local');
  early.resolve({ lastMessageId: '8' });
  await earlyPull;
  expect(held('a')).toEqual(['local']);
  const messages = [message('9')];
  news.mockResolvedValueOnce({
    lastMessageId: '9',
    messageSessions: [{ ...session('a', '12:00'), messages }],
  });
  await state().getNewMessage();
  expect(held('a')).toEqual(['9']);
});

test('what was "09:00" is called otherwise on the next day, in the list and in its conversation', async () => {
  history.mockResolvedValue({ messages: [message('1')], hasNextData: false });
  await state().loadMessageList('a');
  await state().loadMessageList('b');
  state().changeChatInfo(session('a', '10:00'));
  jest.useFakeTimers({ now: Date.now() + 24 * 60 * 60 * 1000 });
  const renamed = { ...session('b', '09:00'), latestMessageTimeLabel: '昨天 09:00' };
  history.mockResolvedValue({ messages: [message('1', '昨天 09:00')], hasNextData: false });
  // The network comes back slowly after the night.
  jest.mocked(getMessageSession).mockClear().mockRejectedValueOnce('连接错误');
  jest.mocked(getMessageSession).mockResolvedValue([session('a', '10:00'), renamed]);
  news.mockResolvedValue({ lastMessageId: '1' });
  await state().getNewMessage();
  await state().getNewMessage();
  await state().getNewMessage();
  expect(getMessageSession).toHaveBeenCalledTimes(2);
  expect(state().messageList[1].latestMessageTimeLabel).toBe('昨天 09:00');
  await state().loadMessageList('b');
  for (const id of ['a', 'b']) {
    expect(state().chatHistory[id]?.[0].status.sendTimeLabel).toBe('昨天 09:00');
  }
  jest.useRealTimers();
});
