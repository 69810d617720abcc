import JPush from 'jpush-react-native';

import { postJiGuangPushOnConnectedRegistrationId } from '@/services/messagecenter/jiGuangPush';
import { globalStore } from '@/store/globalStore';

import { startPush } from './pushRegistration';

type Listener = (event: object) => void;
const mockListeners: Record<string, Listener[]> = { connect: [], message: [], others: [] };

jest.mock('jpush-react-native', () => {
  const addTo = (name: string) => (listener: Listener) => mockListeners[name].push(listener);
  return {
    __esModule: true,
    default: {
      init: jest.fn(),
      pageEnterTo: jest.fn(),
      setBadge: jest.fn(),
      getRegistrationID: (tell: Listener) => tell({ registerID: 'phone-1' }),
      addConnectEventListener: addTo('connect'),
      addCustomMessageListener: addTo('message'),
      addNotificationListener: addTo('others'),
      addLocalNotificationListener: addTo('others'),
      addInappMessageListener: addTo('others'),
      addTagAliasListener: addTo('others'),
      addMobileNumberListener: addTo('others'),
    },
  };
});
jest.mock('@/services/messagecenter/jiGuangPush', () => ({
  postJiGuangPushOnConnectedRegistrationId: jest.fn(async () => {}),
}));
jest.mock('@/store/messageStore', () => ({
  messageStore: { getState: () => ({ getNewMessage: mockGetNewMessage }) },
}));
jest.mock('@/utils/settings', () => ({ settings: { pushKey: 'key' } }));

const reported = jest.mocked(postJiGuangPushOnConnectedRegistrationId).mock.calls;
const mockGetNewMessage = jest.fn(async () => {});

async function emit(name: 'connect' | 'message') {
  mockListeners[name].forEach((listen) => listen({ connectEnable: true }));
  await jest.advanceTimersByTimeAsync(0);
}

jest.useFakeTimers();

test('push follows whoever is signed in', async () => {
  globalStore.setState({ token: 'first' });
  startPush();
  await emit('connect');
  expect(reported).toEqual([[{ registrationId: 'phone-1' }]]);
  expect(mockGetNewMessage).toHaveBeenCalledTimes(1);

  globalStore.setState({ token: '' });
  await emit('connect');
  await emit('message');
  expect(reported).toHaveLength(1);
  expect(mockGetNewMessage).toHaveBeenCalledTimes(1);

  // The connection stands already, so the next person's phone is reported without an event.
  globalStore.setState({ token: 'second' });
  startPush();
  await jest.advanceTimersByTimeAsync(0);
  expect(reported).toHaveLength(2);
  await emit('connect');
  expect(reported).toHaveLength(3);
  expect(JPush.init).toHaveBeenCalledTimes(2);
});

test('a burst of messages is pulled once', async () => {
  mockGetNewMessage.mockClear();
  for (const pause of [0, 200, 200, 400, 600]) {
    jest.advanceTimersByTime(pause);
    await emit('message');
  }
  expect(mockGetNewMessage).toHaveBeenCalledTimes(2);
  expect(JPush.setBadge).toHaveBeenCalledTimes(2);
});
