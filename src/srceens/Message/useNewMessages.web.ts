import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { globalStore } from '@/store/globalStore';
import { messageStore } from '@/store/messageStore';

import type * as phone from './useNewMessages';

const pull = () => {
  const isInFront = document.visibilityState === 'visible' && globalStore.getState().token !== '';
  if (isInFront) void messageStore.getState().getNewMessage();
};

/** Nothing is pushed to a browser: a page that shows messages asks for them while it is in front. */
export const useNewMessages: typeof phone.useNewMessages = () => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    pull();
    const timer = setInterval(pull, 3000);
    document.addEventListener('visibilitychange', pull);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', pull);
    };
  }, [isFocused]);
};
