import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Sortable from 'react-native-sortables';

import { Icon } from '@/components/Icon/Icon';
import { color } from '@/components/theme';

import type { DragSortProps } from './DragSort';

export function DragSortGrid<Item extends { id: string }>({
  data,
  columns,
  renderItem,
  onSort,
  onDragging,
  onRemove,
  nameOf,
}: DragSortProps<Item>) {
  return (
    <GestureHandlerRootView>
      <Sortable.Grid
        data={data}
        columns={columns}
        rowGap={10}
        keyExtractor={({ id }) => id}
        onDragStart={() => onDragging(true)}
        onDragEnd={(drop) => {
          onDragging(false);
          onSort(drop.data);
        }}
        renderItem={({ item }) => (
          <View>
            {renderItem(item)}
            <Sortable.Touchable onTap={() => onRemove(item)} style={styles.remove}>
              <View role="button" aria-label={`移除${nameOf(item)}`}>
                <Icon name="a-shidia1qingchu" size={16} color={color.remove} />
              </View>
            </Sortable.Touchable>
          </View>
        )}
      />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  // Larger than its glyph, for a finger.
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'flex-end',
    width: 44,
    height: 44,
  },
});
