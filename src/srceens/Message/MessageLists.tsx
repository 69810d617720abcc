import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { VirtualList } from '@/components/BaseList/VirtualList';
import { text } from '@/components/theme';
import type { MessageSession } from '@/services/messagecenter/messageSession';
import { messageStore } from '@/store/messageStore';

import { SessionRow, sessionRowHeight } from './SessionRow';

export function MessageList() {
  const sessions = useStore(messageStore, (state) => state.messageList);
  return <SessionList sessions={sessions} hasBadges />;
}

export function UnMessageList() {
  const sessions = useStore(messageStore, (state) => state.messageList);
  return <SessionList sessions={sessions.filter(({ unReadCount }) => unReadCount)} hasBadges />;
}

/** One row for each message that names the user, so a conversation may stand here more than once. */
export function MentionMessageList() {
  const mentions = useStore(messageStore, (state) => state.mentionList);
  return <SessionList sessions={mentions} />;
}

type Props = { sessions: MessageSession[]; hasBadges?: boolean };

function SessionList({ sessions, hasBadges = false }: Props) {
  if (sessions.length === 0) {
    return (
      <View style={styles.empty}>
        <Text style={text.muted}>暂无消息</Text>
      </View>
    );
  }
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

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
