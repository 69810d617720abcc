import { useEffect, useRef } from 'react';

import { useHasLeft } from './useHasLeft';

/**
 * For what leads on by itself after a moment, so that a message can be read. It doesn't happen if the
 * person has left by then: `isHere` is false once the sheet is closed or its page covered.
 */
export function useLater(isHere: boolean) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasLeft = useHasLeft(isHere);
  useEffect(() => () => clearTimeout(timer.current), [isHere]);
  return (act: () => void, delay = 1000) => {
    clearTimeout(timer.current);
    // The person may have left before this was called.
    if (!hasLeft.current) timer.current = setTimeout(act, delay);
  };
}
