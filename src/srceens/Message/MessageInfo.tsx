import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { BackTitle } from '@/components/Layout/BackTitle';
import { Layout } from '@/components/Layout/Layout';
import { color, space } from '@/components/theme';
import { messageStore } from '@/store/messageStore';

import { BusinessBanner } from './BusinessBanner';
import { MessageEdited } from './composer/MessageEdited';
import { MessageHistory, type MessageHistoryHandle } from './MessageHistory';
import { canBeAnswered, MESSAGE_TYPE_ENUM } from './messageTypes';
import { NoSessions } from './NoSessions';
import { NoticeModal, type Announcement } from './NoticeModal';
import { useNewMessages } from './useNewMessages';
import { useOpenConversation } from './useOpenConversation';

const { messageInit } = messageStore.getState();

/** One conversation. */
export function MessageInfo({ id }: { id: string }) {
  useNewMessages();
  const object = useOpenConversation(id)?.object;
  const listStatus = useStore(messageStore, (state) => state.messageListStatus);
  const isLoading = useStore(messageStore, (state) => state.listIsLoading);
  const history = useRef<MessageHistoryHandle>(null);
  const [announcement, setAnnouncement] = useState<Announcement | null>(null);
  const type = String(object?.type);
  return (
    <Layout
      hideHeader
      scroll={false}
      footerExtra={
        canBeAnswered(type) ? (
          <MessageEdited sendMessageCallback={() => history.current?.showNewest()} />
        ) : (
          <View />
        )
      }
    >
      <BackTitle title={object?.displayName} style={styles.header} />
      {type === MESSAGE_TYPE_ENUM.BUSINESS && <BusinessBanner about={object?.extraProperties} />}
      {object ? (
        <MessageHistory ref={history} id={id} type={type} onPressAnnouncement={setAnnouncement} />
      ) : (
        <NoSessions status={listStatus} load={messageInit} content="会话不存在" />
      )}
      {isLoading && (
        <View style={styles.waiting}>
          <ActivityIndicator size="large" color={color.primary} />
        </View>
      )}
      <NoticeModal announcement={announcement} onClose={() => setAnnouncement(null)} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: space.m },
  // Whoever scrolls upwards goes on while older messages load.
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
