import { useEffect, useRef } from 'react';

/**
 * For what ends later: whether the person has left by then. The component is gone, or `isHere` is false because
 * its sheet is closed or its page covered.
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
