import { useState } from 'react';
import { createStore } from 'zustand/vanilla';

import { Toast } from '@/components/Toast/Toast';

import { beginAct, LostReply } from './changes';

export type Submit<Args extends unknown[]> = ((...args: Args) => Promise<void>) & {
  /** True while the call is on its way. A kit button that gets this function draws it by itself. */
  isRunning: boolean;
  guard: Guard;
};

/**
 * For what a person starts by a tap on save, submit or confirm. Further taps are ignored while the call is on its
 * way, and a failure always ends in a message on the screen.
 *
 * Of several buttons that save the same form, only one works at a time: the others get the first one's submit as
 * `beside`.
 */
export function useSubmit<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
  beside?: { guard: Guard },
): Submit<Args> {
  const [isRunning, setRunning] = useState(false);
  const [ownGuard] = useState(createGuard);
  const guard = beside?.guard ?? ownGuard;
  const submit = (...args: Args) => guard(() => run(() => action(...args), setRunning));
  return withState(submit, { isRunning, guard });
}

/** A new function for each state, so that the components that get it are drawn again. */
function withState<Args extends unknown[], State>(
  submit: (...args: Args) => Promise<void>,
  state: State,
) {
  return Object.assign((...args: Args) => submit(...args), state);
}

type Guard = (act: () => Promise<void>) => Promise<void>;

/** Lets one call through at a time, and forgets those that come meanwhile. */
function createGuard(): Guard {
  let isBusy = false;
  return async (act) => {
    if (isBusy) return;
    isBusy = true;
    await act();
    isBusy = false;
  };
}

/** Given as `beside`, it lets several calls run at once. */
export const sideBySide: { guard: Guard } = { guard: (act) => act() };

/** A wait of so many milliseconds is shown. */
export const noticeableTime = 300;

/** How many submits have been running for longer than that. */
export const longSubmits = createStore(() => 0);

async function run(action: () => Promise<unknown>, setRunning: (isRunning: boolean) => void) {
  let isLong = false;
  const timer = setTimeout(() => {
    isLong = true;
    longSubmits.setState((count) => count + 1, true);
  }, noticeableTime);
  setRunning(true);
  const end = beginAct();
  try {
    await action();
  } catch (failure) {
    // A dialog tells of it.
    if (failure instanceof LostReply) return;
    // The request client may have shown this text already. This toast takes the place of that one.
    Toast(typeof failure === 'string' ? failure : '操作失败');
    if (typeof failure !== 'string') console.error(failure);
  } finally {
    end();
    clearTimeout(timer);
    if (isLong) longSubmits.setState((count) => count - 1, true);
    setRunning(false);
  }
}
