import { notifyManager } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { NavigationContext } from 'expo-router/react-navigation';
import type { ComponentProps, ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { useLoad } from './useLoad';

// Told at once, the screens are drawn within the `act` that has answered.
notifyManager.setScheduler((tell) => tell());

type Order = { id: string; name: string };

/** An operation that is answered when the test says so. */
function createOperation() {
  const answers: ((order: Order) => void)[] = [];
  const ask = jest.fn(
    (_question: { id: string }) => new Promise<Order>((done) => answers.push(done)),
  );
  const answer = (index: number, name: string) =>
    act(async () => answers[index]({ id: '1', name }));
  return { ask, answer };
}

/** The screen that a hook stands on, and its ways to the back and to the front. */
function createScreen() {
  const listeners = new Map<string, () => void>();
  const navigation = {
    addListener: (event: string, listen: () => void) => {
      listeners.set(event, listen);
      return () => listeners.delete(event);
    },
  } as unknown as ComponentProps<typeof NavigationContext>['value'];
  return {
    wrapper: ({ children }: { children: ReactNode }) => (
      <NavigationContext value={navigation}>{children}</NavigationContext>
    ),
    tell: (event: 'blur' | 'focus') => act(() => listeners.get(event)!()),
  };
}

const question = { id: '1' };

test('two operations with the same question get answers of their own, one is asked once', async () => {
  const [first, second] = [createOperation(), createOperation()];
  const show = ({ ask }: ReturnType<typeof createOperation>) =>
    renderHook(() => useLoad(ask, { id: '1' })).result;
  const [a, b, alsoA] = [show(first), show(second), show(first)];
  await first.answer(0, '衬衫');
  await second.answer(0, '裤子');
  expect([a, b, alsoA].map(({ current }) => current.data?.name)).toEqual(['衬衫', '裤子', '衬衫']);
  expect(first.ask).toHaveBeenCalledTimes(1);
});

test('a reply that comes too late for its question is dropped', async () => {
  const { ask, answer } = createOperation();
  const { result, rerender } = renderHook((id: string) => useLoad(ask, { id }), {
    initialProps: '1',
  });
  rerender('2');
  await answer(1, '裤子');
  await answer(0, '衬衫');
  expect(result.current.data?.name).toBe('裤子');
});

test('nothing is asked while there is no question, not even by a reload', async () => {
  const { ask } = createOperation();
  const { result } = renderHook(() => useLoad(ask, null));
  await act(() => result.current.reload());
  expect(ask).not.toHaveBeenCalled();
});

test('a screen that comes back asks again and goes on showing what it has', async () => {
  const { ask, answer } = createOperation();
  const { wrapper, tell } = createScreen();
  const { result } = renderHook(() => useLoad(ask, question, { refreshOnReturn: true }), {
    wrapper,
  });
  await answer(0, '衬衫');
  tell('focus');
  expect(ask).toHaveBeenCalledTimes(1);
  tell('blur');
  tell('focus');
  expect(ask).toHaveBeenCalledTimes(2);
  expect(result.current.data?.name).toBe('衬衫');
  await answer(1, '长袖衬衫');
  expect(result.current.data?.name).toBe('长袖衬衫');
});

test('a record is asked for again when the app was aside for more than a minute', async () => {
  let tellApp = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listen) => {
    tellApp = listen;
    return { remove: () => {} };
  });
  const clock = jest.spyOn(Date, 'now');
  const { ask, answer } = createOperation();
  const { wrapper } = createScreen();
  renderHook(() => useLoad(ask, question, { refreshOnReturn: true }), { wrapper });
  await answer(0, '衬衫');
  const putAside = async (seconds: number) => {
    const now = Date.now();
    await act(async () => tellApp('background'));
    clock.mockReturnValue(now + seconds * 1000);
    await act(async () => tellApp('active'));
  };
  await putAside(50);
  expect(ask).toHaveBeenCalledTimes(1);
  await putAside(70);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('an action corrects the record on every screen, and no older reply undoes it', async () => {
  const { ask, answer } = createOperation();
  const below = renderHook(() => useLoad(ask, question)).result;
  await answer(0, '衬衫');
  const above = renderHook(() => useLoad(ask, question, { refreshOnReturn: true })).result;
  expect(ask).toHaveBeenCalledTimes(2);
  act(() => above.current.correct((order) => ({ ...order, name: '已作废' })));
  const names = () => [below, above].map(({ current }) => current.data?.name);
  await answer(1, '衬衫');
  expect(names()).toEqual(['已作废', '已作废']);
  // What else that reply would have told is asked for again.
  await answer(2, '已作废，有新备注');
  await waitFor(() => expect(above.current.isLoading).toBe(false));
  expect(names()).toEqual(['已作废，有新备注', '已作废，有新备注']);
});
