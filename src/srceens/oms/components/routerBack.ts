import { router, type Href } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { createStore } from 'zustand/vanilla';

import { goBack } from '@/utils/goBack';

type Result = { opener: number; data: unknown };

/** Route parameters only travel forwards. This carries the result of a screen back to its opener. */
const routerBackStore = createStore<{
  /** Who has opened a screen last. */
  opener: number;
  result: Result | null;
}>(() => ({ opener: 0, result: null }));

let count = 0;
const newKey = () => (count += 1);

/**
 * For a screen that shall know when another one has done its work and gone back:
 * `const { push } = useRouterBackData(() => list.current?.refresh())`. Every opener that is still there
 * is told; the one that had opened the screen gets the data as well.
 */
export function useRouterBackData(onResult?: (data?: unknown) => unknown) {
  const [key] = useState(newKey);
  const tell = useEffectEvent(({ opener, data }: Result) =>
    onResult?.(opener === key ? data : undefined),
  );
  useEffect(
    () =>
      routerBackStore.subscribe(({ result }, before) => {
        if (result && result !== before.result) tell(result);
      }),
    [],
  );
  return {
    push: (href: Href) => {
      // Before the push: the opened screen reads it as soon as it is drawn.
      routerBackStore.setState({ opener: key });
      router.push(href);
    },
  };
}

/** For the opened screen, when it is done: `const back = useRouterBack()`, then `back()` or `back(data)`. */
export function useRouterBack() {
  const [opener] = useState(() => routerBackStore.getState().opener);
  return (data?: unknown) => {
    goBack();
    if (opener) routerBackStore.setState({ result: { opener, data } });
  };
}
