import { QueryClient } from '@tanstack/react-query';

import { onNextPerson } from '@/store/personal';

/**
 * What a screen has read lives as long as the screen. Nothing is asked for again by itself: a
 * refusal has been shown by then, and on a bad network the person decides.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: false,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      staleTime: Infinity,
      gcTime: 0,
      // Ask even when the phone believes that it is offline: the call then fails at once, while the library would
      // wait without end.
      networkMode: 'always',
    },
  },
});

onNextPerson(() => queryClient.clear());
