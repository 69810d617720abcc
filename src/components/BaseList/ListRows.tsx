import { useEffect, useEffectEvent, type ComponentType, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { space } from '@/components/theme';

import { ListFooter } from './ListFooter';
import { ListRow, type RowProps } from './ListRow';
import type { Paging } from './paging';
import { VirtualList, type VirtualListHandle } from './VirtualList';

/** What every row gets beside its record. Pass the same functions each time, or all cards are drawn again. */
type ForRows<Row> = Pick<
  RowProps<Row>,
  'changeCheckStatus' | 'showOperations' | 'runOperation' | 'onChanged'
> & {
  hasButtons?: boolean;
  onPress?: (row: Row) => void;
  onLongPress?: () => void;
};

export type ListRowsProps<Row> = ForRows<Row> & {
  ref?: Ref<VirtualListHandle<Row>>;
  paging: Paging<Row>;
  card: ComponentType<RowProps<Row>>;
  columns: 1 | 2;
  keyOf: (row: Row) => string;
  /** Null while no rows are being selected. */
  selection: Row[] | null;
  isRefreshing: boolean;
  onRefresh: () => void;
  /** Told how far the list is scrolled, and 0 when it is taken away. */
  onScroll?: (offset: number) => void;
  /** The cards are as high as half a screen or more. */
  hasTallCards?: boolean;
  listStyle?: StyleProp<ViewStyle>;
};

export function ListRows<Row>({
  ref,
  paging: { rows, loadMore, hasNextPage, status },
  card,
  columns,
  keyOf,
  selection,
  isRefreshing,
  onRefresh,
  onScroll,
  hasTallCards,
  listStyle,
  ...forRows
}: ListRowsProps<Row>) {
  const tellTop = useEffectEvent(() => onScroll?.(0));
  // The list that takes the place of this one starts at its top.
  useEffect(() => () => tellTop(), []);

  const selectedKeys = new Set(selection?.map(keyOf));
  const inColumns = columns > 1;
  return (
    <VirtualList
      ref={ref}
      testID="list"
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => {
        const row = (
          <ListRow
            card={card}
            listItem={item}
            index={index}
            useMultiple={selection !== null}
            isSelect={selectedKeys.has(keyOf(item))}
            {...forRows}
          />
        );
        return inColumns ? <View style={styles.cell}>{row}</View> : row;
      }}
      {...(hasTallCards && { maxToRenderPerBatch: 1 })}
      numColumns={columns}
      columnWrapperStyle={inColumns && styles.columns}
      contentContainerStyle={[styles.content, !inColumns && listStyle]}
      ListFooterComponent={
        <ListFooter hasNextPage={hasNextPage} hasFailed={status === 'failed'} loadMore={loadMore} />
      }
      onEndReached={loadMore}
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      onScroll={({ nativeEvent }) => {
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        const end = contentSize.height - layoutMeasurement.height;
        // Beyond both ends a list only bounces.
        onScroll?.(Math.max(0, Math.min(contentOffset.y, end)));
      }}
    />
  );
}

const styles = StyleSheet.create({
  content: { marginTop: space.s, marginHorizontal: space.m, overflow: 'hidden' },
  columns: { marginHorizontal: -space.m / 2, marginBottom: space.m },
  // A last card that stands alone in its row is as wide as the others.
  cell: { width: '50%', paddingHorizontal: space.m / 2 },
});
