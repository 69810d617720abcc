import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { globalStore } from '@/store/globalStore';
import { messageStore } from '@/store/messageStore';

import type * as phone from './useNewMessages';

let isPulling = false;

const pull = async () => {
  const isInFront = document.visibilityState === 'visible' && globalStore.getState().token !== '';
  // At its start the app is loading the same messages already.
  const isNew = messageStore.getState().messageListStatus === 'loading';
  // On a slow network a pull can take longer than the time between two.
  if (!isInFront || isNew || isPulling) return;
  isPulling = true;
  await messageStore.getState().getNewMessage();
  isPulling = false;
};

/** Nothing is pushed to a browser: a page that shows messages asks for them while it is in front. */
export const useNewMessages: typeof phone.useNewMessages = () => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    void pull();
    const timer = setInterval(pull, 3000);
    document.addEventListener('visibilitychange', pull);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', pull);
    };
  }, [isFocused]);
};
