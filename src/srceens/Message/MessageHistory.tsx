import { useImperativeHandle, useRef, type Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { RetryLine } from '@/components/Empty/RetryLine';
import { space } from '@/components/theme';
import type { InstantMessage } from '@/services/messagecenter/instantMessage';

import { MessageRow } from './MessageRow';
import type { Announcement } from './NoticeModal';
import { useHistory } from './useHistory';

export type MessageHistoryHandle = { showNewest: () => void };

type Props = {
  ref?: Ref<MessageHistoryHandle>;
  /** The conversation and its type. */
  id: string;
  type: string;
  onPressAnnouncement: (announcement: Announcement) => void;
};

/**
 * The messages of a conversation. The list is turned over: it begins at the newest message, at its
 * foot, and older ones are added at its end, so that nothing on the screen moves.
 */
export function MessageHistory({ ref, id, type, onPressAnnouncement }: Props) {
  const list = useRef<FlatList<InstantMessage>>(null);
  const { messages, isAtStart, hasFailed, loadMore } = useHistory(id);
  useImperativeHandle(ref, () => ({
    showNewest: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));
  return (
    <FlatList
      ref={list}
      inverted
      testID="messages"
      data={[...messages].reverse()}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <MessageRow message={item} type={type} onPressAnnouncement={onPressAnnouncement} />
      )}
      initialNumToRender={10}
      maxToRenderPerBatch={4}
      windowSize={11}
      // Whoever reads older messages stays there when a new one arrives.
      maintainVisibleContentPosition={keepPlace}
      onEndReached={loadMore}
      onEndReachedThreshold={0.4}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      ListFooterComponent={
        isAtStart ? null : (
          // Has the same height with and without a failure: if the list grew, it would ask again at once.
          <View style={styles.start}>{hasFailed && <RetryLine onRetry={loadMore} />}</View>
        )
      }
    />
  );
}

const keyOf = ({ id }: InstantMessage) => id;

const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 50 };

const styles = StyleSheet.create({
  // A short conversation stands at the head of the page.
  content: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: space.m,
    paddingTop: space.l,
  },
  start: { height: 44 },
});
