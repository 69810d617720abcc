import { useRef, useState, type ComponentType } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { color, fontSize, space } from '@/components/theme';

import { ListRow, type RowProps } from './ListRow';
import type { Paging } from './paging';
import { RoundButton } from './RoundButton';
import { VirtualList, type VirtualListHandle } from './VirtualList';

export type ListRowsProps<Row> = {
  paging: Paging<Row>;
  card: ComponentType<RowProps<Row>>;
  columns: 1 | 2;
  keyOf: (row: Row) => string;
  /** Null while no rows are being selected. */
  selection: Row[] | null;
  changeCheckStatus: (row: Row) => void;
  onPress?: (row: Row) => void;
  onLongPress?: () => void;
  isRefreshing: boolean;
  onRefresh: () => void;
  onScroll?: (offset: number) => void;
  listStyle?: StyleProp<ViewStyle>;
};

export function ListRows<Row>({
  paging: { rows, loadMore, hasNextPage, status },
  card,
  columns,
  keyOf,
  selection,
  changeCheckStatus,
  onPress,
  onLongPress,
  isRefreshing,
  onRefresh,
  onScroll,
  listStyle,
}: ListRowsProps<Row>) {
  const list = useRef<VirtualListHandle<Row>>(null);
  const [isFarDown, setFarDown] = useState(false);
  const selectedKeys = new Set(selection?.map(keyOf));
  const inColumns = columns > 1;
  return (
    <>
      <VirtualList
        ref={list}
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
              changeCheckStatus={changeCheckStatus}
              onPress={onPress}
              onLongPress={onLongPress}
            />
          );
          return inColumns ? <View style={styles.cell}>{row}</View> : row;
        }}
        numColumns={columns}
        columnWrapperStyle={inColumns && styles.columns}
        contentContainerStyle={[styles.content, !inColumns && listStyle]}
        ListFooterComponent={
          <ListFooter
            hasNextPage={hasNextPage}
            hasFailed={status === 'failed'}
            loadMore={loadMore}
          />
        }
        onEndReached={loadMore}
        refreshing={isRefreshing}
        onRefresh={onRefresh}
        onScroll={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          setFarDown(y > 400);
          onScroll?.(y);
        }}
      />
      {isFarDown && (
        <RoundButton
          label="回到顶部"
          icon="zhiding"
          bottom={80}
          onPress={() => list.current?.scrollToOffset({ offset: 0 })}
        />
      )}
    </>
  );
}

type FooterProps = { hasNextPage: boolean; hasFailed: boolean; loadMore: () => void };

function ListFooter({ hasNextPage, hasFailed, loadMore }: FooterProps) {
  if (!hasFailed) {
    return <Text style={styles.footer}>{hasNextPage ? '正在加载中...' : '已经到底了...'}</Text>;
  }
  return (
    <Pressable role="button" onPress={loadMore}>
      <Text style={styles.footer}>加载失败，点击重试</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { marginTop: space.s, marginHorizontal: space.m, overflow: 'hidden' },
  columns: { gap: space.m, marginBottom: space.m },
  cell: { flex: 1 },
  footer: {
    height: 48,
    lineHeight: 48,
    fontSize: fontSize.body,
    color: color.secondary,
    textAlign: 'center',
  },
});
