import { renderHook } from '@testing-library/react-native';
import { router } from 'expo-router';
import { fetchUpdateAsync, reloadAsync } from 'expo-updates';

import { useUpdates } from './useUpdates';

jest.mock('expo-updates', () => ({
  channel: 'production',
  checkForUpdateAsync: async () => ({ isAvailable: true }),
  fetchUpdateAsync: jest.fn(async () => {}),
  reloadAsync: jest.fn(async () => {}),
}));

test.each([
  { page: 'a main tab', isDeeper: false, restarts: 1 },
  { page: 'a form', isDeeper: true, restarts: 0 },
])('an update that comes on $page: $restarts restarts', async ({ isDeeper, restarts }) => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.spyOn(router, 'canDismiss').mockReturnValue(isDeeper);
  renderHook(useUpdates);
  await jest.advanceTimersByTimeAsync(1000);
  expect(fetchUpdateAsync).toHaveBeenCalledTimes(1);
  expect(reloadAsync).toHaveBeenCalledTimes(restarts);
});
