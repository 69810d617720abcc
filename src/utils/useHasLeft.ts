import { useEffect, useRef } from 'react';

/**
 * Whether the person has left, for what ends later: what asks is gone from the screen, or `isHere` is false
 * since its sheet is closed or its page covered.
 */
export function useHasLeft(isHere = true) {
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = !isHere;
    return () => {
      hasLeft.current = true;
    };
  }, [isHere]);
  return hasLeft;
}
