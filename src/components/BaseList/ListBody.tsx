import { useRef, useState, type ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { LoadFailed } from '@/components/Empty/LoadFailed';
import type { ListMode } from '@/components/Filter/BaseFilter';
import { color, space } from '@/components/theme';
import { askForLost } from '@/device/lost';

import { ListButtons, type ListButtonsHandle } from './ListButtons';
import type { RowProps } from './ListRow';
import { ListRows, type ListRowsProps } from './ListRows';
import type { VirtualListHandle } from './VirtualList';

/** The card of a row in each mode that a list offers. The first one is shown first. */
export type ListRender<Row> = {
  list?: ComponentType<RowProps<Row>>;
  /** In two columns. */
  masonry?: ComponentType<RowProps<Row>>;
  /** Drawn once, with the rows that the platform sends for it. */
  map?: ComponentType<{ mapItem: Row[] }>;
};

type Props<Row> = Omit<ListRowsProps<Row>, 'card' | 'columns' | 'isRefreshing'> & {
  mode: ListMode;
  listRender: ListRender<Row>;
  onRefresh: () => Promise<void>;
  onAdd?: () => void;
};

/** The rows of a list in the mode that is chosen, or why there are none. */
export function ListBody<Row>({
  paging,
  mode,
  listRender: { map: Map, ...cards },
  onRefresh,
  onAdd,
  onScroll,
  listStyle,
  ...look
}: Props<Row>) {
  const list = useRef<VirtualListHandle<Row>>(null);
  const buttons = useRef<ListButtonsHandle>(null);
  const { rows, mapRows, status, loadMore } = paging;
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await onRefresh();
    askForLost();
    setRefreshing(false);
  };
  // The map stays while another question is on its way.
  const hasMap = rows.length > 0 || (status === 'loading' && mapRows.length > 0);
  const card = mode === 'map' ? undefined : cards[mode];
  return (
    <View style={styles.body}>
      <ListButtons
        ref={buttons}
        onAdd={onAdd}
        onTop={() => list.current?.scrollToOffset({ offset: 0 })}
      />
      {hasMap && mode === 'map' && Map && <Map mapItem={mapRows} />}
      {rows.length > 0 && card && (
        <ListRows
          ref={list}
          key={mode}
          paging={paging}
          card={card}
          columns={mode === 'masonry' ? 2 : 1}
          isRefreshing={isRefreshing}
          onRefresh={refresh}
          onScroll={(offset) => {
            buttons.current?.scrolledTo(offset);
            onScroll?.(offset);
          }}
          listStyle={[onAdd && styles.aboveButton, listStyle]}
          {...look}
        />
      )}
      {rows.length === 0 && status === 'idle' && <Empty content="未搜索到相关内容" />}
      {rows.length === 0 && status === 'failed' && <LoadFailed onRetry={loadMore} />}
      {status === 'loading' && !isRefreshing && (
        <ActivityIndicator color={color.primary} size="large" style={styles.loading} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  // The last card ends above the button to add one, also where nothing can be scrolled.
  aboveButton: { paddingBottom: space.xl },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
