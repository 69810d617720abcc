import { useEffect } from 'react';
import { useStore } from 'zustand';

import type { MessageSession } from '@/services/messagecenter/messageSession';
import { messageStore } from '@/store/messageStore';

/**
 * Makes a conversation the open one for as long as its screen is there, and marks it as read. Null while it isn't
 * known: a screen that was opened by its address may be there before the list of conversations.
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
