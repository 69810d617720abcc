import { useEffect } from 'react';
import { useStore } from 'zustand';

import type { MessageSession } from '@/services/messagecenter/messageSession';
import { messageStore } from '@/store/messageStore';

/**
 * Keeps a conversation the open one for as long as its screen lives, and read. There is none yet when
 * the screen was opened by its address and the conversations are still on their way.
 */
export function useOpenConversation(id: string): MessageSession | null {
  const listed = useStore(messageStore, (state) =>
    state.messageList.find(({ object }) => object.id === id),
  );
  const open = useStore(messageStore, (state) => state.chatIngInfo);
  const isOpen = open?.object.id === id;

  useEffect(() => {
    if (!isOpen && listed) messageStore.getState().changeChatInfo(listed);
  }, [isOpen, listed]);
  useEffect(() => {
    const { handleReadMessage, getAllUserList } = messageStore.getState();
    if (id) void handleReadMessage(id);
    getAllUserList().catch(console.warn);
    return () => {
      const { chatIngInfo, clearChatInfo } = messageStore.getState();
      if (chatIngInfo?.object.id === id) clearChatInfo();
    };
  }, [id]);

  return listed ?? (isOpen ? open : null);
}
