import { Suspense, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DragSortGrid } from '@/components/Image/late';
import { shareOf } from '@/components/Layout/shareOf';

export type DragSortProps<Item> = {
  data: Item[];
  columns: number;
  renderItem: (item: Item) => ReactNode;
  /** Gets the new order when a cell has been dropped. */
  onSort: (data: Item[]) => void;
  /** True from the start of a drag to its end: the page must not scroll meanwhile. */
  onDragging: (isDragging: boolean) => void;
  /** Called by the glyph in the corner of a cell. */
  onRemove: (item: Item) => void;
  /** What a screen reader calls a cell. */
  nameOf: (item: Item) => string | null | undefined;
};

/** A grid whose cells are held for a moment and then dragged to another place. */
export function DragSort<Item extends { id: string }>(props: DragSortProps<Item>) {
  const { data, columns, renderItem } = props;
  const still = (
    <View style={styles.grid}>
      {data.map((item) => (
        <View key={item.id} style={{ width: shareOf(columns) }}>
          {renderItem(item)}
        </View>
      ))}
    </View>
  );
  return (
    <Suspense fallback={still}>
      <DragSortGrid {...props} />
    </Suspense>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
});
