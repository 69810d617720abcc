import { useIsFocused } from 'expo-router';
import {
  memo,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import {
  FlatList,
  Platform,
  type FlatListProps,
  type ListRenderItemInfo,
  type ViewStyle,
} from 'react-native';

import { color } from '@/components/theme';

import { PullToRefresh } from './PullToRefresh';

export type VirtualListHandle<Row> = FlatList<Row>;

type Props<Row> = Pick<
  FlatListProps<Row>,
  | 'columnWrapperStyle'
  | 'contentContainerStyle'
  | 'getItemLayout'
  | 'initialNumToRender'
  | 'keyboardShouldPersistTaps'
  | 'maxToRenderPerBatch'
  | 'ListFooterComponent'
  | 'ListHeaderComponent'
  | 'numColumns'
  | 'onScroll'
  | 'onScrollToIndexFailed'
  | 'testID'
> & {
  ref?: Ref<VirtualListHandle<Row>>;
  data: readonly Row[];
  keyExtractor: (row: Row, index: number) => string;
  /** Draws all rows again when it is another function. */
  renderItem: (row: ListRenderItemInfo<Row>) => ReactElement | null;
  /** The end is near: two screens are left, so that the next rows are there in time. */
  onEndReached?: () => void;
  /** With it, the list can be pulled down to be loaded anew. */
  onRefresh?: () => void;
  refreshing?: boolean;
};

/**
 * A list of any length, of which only the rows around the screen exist.
 *
 * This is React Native's own list. FlashList 2.0.2, measured beside it with 5,000 cards on a slowed-down
 * processor, scrolled less evenly, adds 92 KB and can mount every row of a covered screen.
 */
export function VirtualList<Row>({
  ref,
  renderItem,
  onScroll,
  onRefresh,
  refreshing = false,
  ...list
}: Props<Row>) {
  const view = useRef<FlatList<Row>>(null);
  useImperativeHandle(ref, () => view.current!);

  const [hasMoved, setMoved] = useState(false);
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
      renderItem={(row) => <DrawnRow {...row} renderItem={renderItem} />}
      style={inBrowser}
      initialNumToRender={5}
      // More rows at once make long frames; fewer cost more in all and fall behind the finger.
      maxToRenderPerBatch={5}
      // One screen beyond what is seen is enough until somebody scrolls: most pages are left before.
      windowSize={hasMoved ? 7 : 3}
      onScroll={(event) => {
        setMoved(true);
        onScroll?.(event);
      }}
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

type RowProps<Row> = ListRenderItemInfo<Row> & Pick<Props<Row>, 'renderItem'>;

function Content<Row>({ renderItem, ...row }: RowProps<Row>) {
  return renderItem(row);
}

/** Isn't drawn again when other rows are added, although the list then calls `renderItem` for all of them. */
const DrawnRow = memo(Content) as typeof Content;

// Pulled down at its top, a browser would load the whole page anew.
const inBrowser = Platform.OS === 'web' && ({ overscrollBehaviorY: 'contain' } as ViewStyle);
