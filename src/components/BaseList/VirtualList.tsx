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
  | 'ListHeaderComponent'
  | 'numColumns'
  | 'onScroll'
  | 'testID'
> & {
  ref?: Ref<VirtualListHandle<Row>>;
  data: readonly Row[];
  keyExtractor: (row: Row, index: number) => string;
  renderItem: FlatListProps<Row>['renderItem'];
  /** The end is near: two screens are left, so that the next rows are there in time. */
  onEndReached?: () => void;
  /** With it, the list can be pulled down to be loaded anew. */
  onRefresh?: () => void;
  refreshing?: boolean;
};

/**
 * A list of any length, of which only the rows around the screen exist.
 *
 * It is React Native's own list. FlashList 2.0.2, measured beside it with 5,000 cards on a slowed-down
 * processor, scrolled less evenly, adds 92 KB and can mount every row of a covered screen.
 */
export function VirtualList<Row>({ ref, onRefresh, refreshing = false, ...list }: Props<Row>) {
  const view = useRef<FlatList<Row>>(null);
  useImperativeHandle(ref, () => view.current!);

  const isFocused = useIsFocused();
  const wasCovered = useRef(false);
  useEffect(() => {
    if (!isFocused) wasCovered.current = true;
    // In a browser, a list that was covered while it scrolled takes itself to be at its top.
    if (isFocused && wasCovered.current && Platform.OS === 'web') {
      view.current?.getScrollableNode().dispatchEvent(new Event('scroll'));
    }
  }, [isFocused]);

  return (
    <FlatList<Row>
      ref={view}
      style={inBrowser}
      initialNumToRender={5}
      // More rows at once make long frames; fewer cost more in all and fall behind the finger.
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
