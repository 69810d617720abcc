import { renderHook } from '@testing-library/react-native';

import { useLater } from './useLater';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['somebody who stays is led on', [], [], 1],
  ['who leaves in the meantime is not', [], [false], 0],
  ['nor is who has left before', [false], [], 0],
  ['who has come back is', [false, true], [], 1],
])('%s', (_case, before, after, expected) => {
  const act = jest.fn();
  const { result, rerender } = renderHook(useLater, { initialProps: true });
  before.forEach((isHere) => rerender(isHere));
  result.current(act);
  after.forEach((isHere) => rerender(isHere));
  jest.runAllTimers();
  expect(act).toHaveBeenCalledTimes(expected);
});

test('a page that is gone leads nowhere', () => {
  const act = jest.fn();
  const { result, unmount } = renderHook(useLater, { initialProps: true });
  unmount();
  result.current(act);
  jest.runAllTimers();
  expect(act).not.toHaveBeenCalled();
});
