import { act, renderHook } from '@testing-library/react-native';
import { useIsFocused } from 'expo-router';

import { useFinalSubmit } from './useFinalSubmit';

jest.mock('expo-router', () => ({ useIsFocused: jest.fn() }));

test('a page ends once, and not before its person is there again', async () => {
  const leave = jest.fn();
  const save = jest.fn(async () => leave);
  jest.mocked(useIsFocused).mockReturnValue(false);
  const page = renderHook(() => useFinalSubmit(save));
  await act(() => page.result.current());
  expect(leave).not.toHaveBeenCalled();

  jest.mocked(useIsFocused).mockReturnValue(true);
  page.rerender({});
  await act(() => page.result.current());
  expect(leave).toHaveBeenCalledTimes(1);
  expect(save).toHaveBeenCalledTimes(1);
});

test('a page stays as long as nothing is done', async () => {
  const save = jest.fn(async () => '请输入客户名称');
  jest.mocked(useIsFocused).mockReturnValue(true);
  const page = renderHook(() => useFinalSubmit(save));
  await act(() => page.result.current());
  await act(() => page.result.current());
  expect(save).toHaveBeenCalledTimes(2);
});
