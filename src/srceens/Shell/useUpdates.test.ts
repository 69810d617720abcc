import { renderHook } from '@testing-library/react-native';
import { router } from 'expo-router';
import { fetchUpdateAsync, reloadAsync } from 'expo-updates';

import { sheetLayer } from '@/components/Portal/portal';
import { beginAct } from '@/utils/changes';

import { useUpdates } from './useUpdates';

jest.mock('expo-updates', () => ({
  channel: 'production',
  checkForUpdateAsync: async () => ({ isAvailable: true }),
  fetchUpdateAsync: jest.fn(async () => {}),
  reloadAsync: jest.fn(async () => {}),
}));

const openSheet = () => {
  sheetLayer.portal.addPortal('lend', { element: null, state: 'open' });
  return () => sheetLayer.portal.removePortal('lend');
};

test.each([
  { place: 'a main tab', restarts: 1 },
  { place: 'a form', isDeeper: true, restarts: 0 },
  { place: 'an open sheet', begin: openSheet, restarts: 0 },
  { place: 'a running save', begin: beginAct, restarts: 0 },
])('an update that comes on $place: $restarts restarts', async ({ isDeeper, begin, restarts }) => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.spyOn(router, 'canDismiss').mockReturnValue(isDeeper ?? false);
  const end = begin?.();
  renderHook(useUpdates);
  await jest.advanceTimersByTimeAsync(1000);
  end?.();
  expect(fetchUpdateAsync).toHaveBeenCalledTimes(1);
  expect(reloadAsync).toHaveBeenCalledTimes(restarts);
});
