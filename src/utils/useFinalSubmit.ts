import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { useSubmit, type Submit } from './useSubmit';

/**
 * `useSubmit` for the save with which a page ends. Once all is done, its action returns a function that leaves the
 * page. As long as it returns anything else, the page stays. After the last save nothing is sent again, though a
 * phone takes touches while the page slides away. Whoever has left by then isn't led anywhere, and whoever only
 * looks at another page is led on when they come back.
 */
export function useFinalSubmit(action: () => Promise<unknown>): Submit<[]> {
  const [leave, setLeave] = useState<() => void>();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) leave?.();
  }, [isFocused, leave]);
  return useSubmit(async () => {
    if (leave) return;
    const result = await action();
    if (typeof result === 'function') setLeave(() => result as () => void);
  });
}
