import { useIsFocused } from 'expo-router';
import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { FlatList, Platform, type FlatListProps, type ViewStyle } from 'react-native';

import { color } from '@/components/theme';

import { PullToRefresh } from './PullToRefresh';

export type VirtualListHandle<Row> = FlatList<Row>;

type Props<Row> = Pick<
  FlatListProps<Row>,
  | 'columnWrapperStyle'
  | 'contentContainerStyle'
  | 'getItemLayout'
  | 'keyboardShouldPersistTaps'
  | 'ListFooterComponent'
  | 'numColumns'
  | 'onScroll'
  | 'testID'
> & {
  ref?: Ref<VirtualListHandle<Row>>;
  data: readonly Row[];
  keyExtractor: (row: Row, index: number) => string;
  /** Draws a row. What it needs beside the row it reads from where it is written, not from a ref. */
  renderItem: FlatListProps<Row>['renderItem'];
  /** The end is near: less than half a screen is left. */
  onEndReached?: () => void;
  /** With it, the list can be pulled down to be loaded anew. */
  onRefresh?: () => void;
  refreshing?: boolean;
};

/**
 * A list of any length, of which only the rows around the screen exist.
 *
 * React Native's own list, measured against FlashList 2.0.2 with 5,000 cards at a quarter of this
 * machine's speed: both scroll about as evenly, but FlashList adds 92 KB and can mount every row of a
 * covered screen. Batches of four keep a frame short; smaller ones cost more in all and fall behind.
 */
export function VirtualList<Row>({ ref, onRefresh, refreshing = false, ...list }: Props<Row>) {
  const view = useRef<FlatList<Row>>(null);
  useImperativeHandle(ref, () => view.current!);

  const isFocused = useIsFocused();
  useEffect(() => {
    // In a browser, a list that was covered while it scrolled takes itself to be at its top.
    if (isFocused && Platform.OS === 'web') {
      view.current?.getScrollableNode().dispatchEvent(new Event('scroll'));
    }
  }, [isFocused]);

  return (
    <FlatList<Row>
      ref={view}
      style={inBrowser}
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      windowSize={7}
      onEndReachedThreshold={2}
      showsVerticalScrollIndicator={false}
      refreshControl={
        onRefresh && (
          <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} tintColor={color.primary} />
        )
      }
      {...list}
    />
  );
}

// Pulled down at its top, a browser would load the whole page anew.
const inBrowser = Platform.OS === 'web' && ({ overscrollBehavior: 'contain' } as ViewStyle);
