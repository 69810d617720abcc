import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'zustand';

import type { InstantMessage } from '@/services/messagecenter/instantMessage';
import { hasNextStatus, messageStore } from '@/store/messageStore';

const nothing: InstantMessage[] = [];

/** The messages of a conversation, oldest first, and the way to those before them. */
export function useHistory(id: string) {
  const messages = useStore(messageStore, (state) => state.chatHistory[id]) ?? nothing;
  const isLoading = useStore(messageStore, (state) => state.listIsLoading);
  const isAtStart = useStore(
    messageStore,
    ({ chatIsGetHistory, chatHistoryIsAll }) => !!chatIsGetHistory[id] && !chatHistoryIsAll[id],
  );
  const [hasFailed, setFailed] = useState(false);
  const isAsking = useRef(false);

  /** Loads the newest messages, then with each call older ones until there are no more. */
  const loadMore = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    const isLoaded = await loadPage(id);
    isAsking.current = false;
    setFailed(!isLoaded);
  };
  const loadFirst = useEffectEvent(() => void loadMore());
  useEffect(() => {
    // What was read before is there at once, and the list itself asks for what it lacks.
    if (id && !messageStore.getState().chatIsGetHistory[id]) loadFirst();
  }, [id]);

  return { messages, isAtStart, hasFailed: hasFailed && !isLoading, loadMore };
}

/** False if there was a page to load and it didn't arrive. */
async function loadPage(id: string): Promise<boolean> {
  const { chatIsGetHistory, loadMessageList, loadNextMessageList } = messageStore.getState();
  if (!chatIsGetHistory[id]) {
    await loadMessageList(id);
    return messageStore.getState().chatIsGetHistory[id] ?? false;
  }
  return !hasNextStatus(messageStore.getState()) || (await loadNextMessageList()) !== undefined;
}
