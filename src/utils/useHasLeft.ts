import { useEffect, useRef } from 'react';

/**
 * Whether the person has left, for what ends later: `isHere` is false once the sheet is closed or its page
 * covered.
 */
export function useHasLeft(isHere: boolean) {
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = !isHere;
    return () => {
      hasLeft.current = true;
    };
  }, [isHere]);
  return hasLeft;
}
