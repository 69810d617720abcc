import { useRef, type RefObject } from 'react';

import { Toast } from '@/components/Toast/Toast';

/**
 * For what a person starts by a tap on save, submit or confirm. Further taps are ignored while the
 * call is on its way, and a failure always ends in a message on the screen.
 */
export function useSubmit<Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) {
  const running = useRef(false);
  return (...args: Args) => once(running, () => action(...args));
}

async function once(running: RefObject<boolean>, action: () => Promise<unknown>): Promise<void> {
  if (running.current) return;
  running.current = true;
  try {
    await action();
  } catch (failure) {
    // The request client may have shown the text already; shown again in place it stays one message.
    Toast(typeof failure === 'string' ? failure : '操作失败');
    if (typeof failure !== 'string') console.error(failure);
  } finally {
    running.current = false;
  }
}
