import { useStore } from 'zustand';

import { VirtualList } from '@/components/BaseList/VirtualList';
import type { MessageSession } from '@/services/messagecenter/messageSession';
import { messageStore } from '@/store/messageStore';

import { NoSessions, type ListStatus } from './NoSessions';
import { SessionRow, sessionRowHeight } from './SessionRow';

const { messageInit, getMotionMessageInstructMessages } = messageStore.getState();

export function MessageList() {
  const sessions = useStore(messageStore, (state) => state.messageList);
  const status = useStore(messageStore, (state) => state.messageListStatus);
  return <SessionList sessions={sessions} status={status} load={messageInit} hasBadges />;
}

export function UnMessageList() {
  const sessions = useStore(messageStore, (state) => state.messageList);
  const status = useStore(messageStore, (state) => state.messageListStatus);
  const unread = sessions.filter(({ unReadCount }) => unReadCount);
  return <SessionList sessions={unread} status={status} load={messageInit} hasBadges />;
}

/** One row for each message that names the user, so a conversation may stand here more than once. */
export function MentionMessageList() {
  const mentions = useStore(messageStore, (state) => state.mentionList);
  const status = useStore(messageStore, (state) => state.mentionListStatus);
  return (
    <SessionList sessions={mentions} status={status} load={getMotionMessageInstructMessages} />
  );
}

type Props = {
  sessions: MessageSession[];
  status: ListStatus;
  load: () => Promise<void>;
  hasBadges?: boolean;
};

function SessionList({ sessions, status, load, hasBadges = false }: Props) {
  if (sessions.length === 0) return <NoSessions status={status} load={load} content="暂无消息" />;
  return (
    <VirtualList
      data={sessions}
      keyExtractor={({ object, latestMessageTime }, index) =>
        hasBadges ? object.id : `${object.id} ${latestMessageTime} ${index}`
      }
      renderItem={({ item }) => <SessionRow session={item} hasBadge={hasBadges} />}
      getItemLayout={(_sessions, index) => ({
        length: sessionRowHeight,
        offset: sessionRowHeight * index,
        index,
      })}
    />
  );
}
