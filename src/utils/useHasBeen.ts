import { useState } from 'react';

/**
 * Whether something has ever been true. What opens now and then is drawn only from its first opening
 * on, and so costs its page nothing before.
 */
export function useHasBeen(now: boolean): boolean {
  const [before, setBefore] = useState(now);
  if (now && !before) setBefore(true);
  return before || now;
}
