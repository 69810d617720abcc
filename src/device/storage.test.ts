import { AppState, type AppStateStatus } from 'react-native';

const mockDisk = new Map([['persistStore', '{"token":"li"}']]);
const mockKeychain = { isLocked: true, key: 'known' as string | null };

jest.mock('react-native-mmkv', () => ({
  createMMKV: ({ encryptionKey }: { encryptionKey: string }) => {
    // Another key would empty it.
    if (encryptionKey !== 'known') mockDisk.clear();
    return {
      getString: (key: string) => mockDisk.get(key),
      set: (key: string, value: string) => mockDisk.set(key, value),
    };
  },
}));
jest.mock('expo-secure-store', () => ({
  getItem: () => {
    if (mockKeychain.isLocked) throw new Error('errSecInteractionNotAllowed');
    return mockKeychain.key;
  },
  setItem: (_name: string, key: string) => (mockKeychain.key = key),
}));

test('a push that starts the app on a locked phone leaves what is stored', async () => {
  let listener = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listen) => {
    listener = listen;
    return { remove: () => {} };
  });
  AppState.currentState = 'background';
  jest.spyOn(console, 'warn').mockImplementation();

  const { storage, storageOpened, onStorageChange } =
    jest.requireActual<typeof import('./storage')>('./storage');
  const changed = jest.fn();
  onStorageChange(changed);
  expect(storage.get('persistStore')).toBeNull();
  storage.set('persistStore', '{"token":""}');

  mockKeychain.isLocked = false;
  AppState.currentState = 'active';
  listener('active');
  await storageOpened;
  expect(changed).toHaveBeenCalled();
  expect(storage.get('persistStore')).toBe('{"token":"li"}');
});
