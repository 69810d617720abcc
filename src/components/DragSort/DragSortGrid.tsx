import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Sortable from 'react-native-sortables';

import { Icon } from '@/components/Icon/Icon';
import { color } from '@/components/theme';
import { KeyView } from '@/device/keyView';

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
  const removedAt = useRef(0);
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
        renderItem={({ item }) => {
          const remove = () => onRemove(item);
          const removeByTap = () => {
            // The next item moves into the gap: a quick second tap would remove that one too.
            if (Date.now() - removedAt.current < 400) return;
            removedAt.current = Date.now();
            remove();
          };
          return (
            <View>
              {renderItem(item)}
              <Sortable.Touchable onTap={removeByTap} style={styles.remove}>
                {/* The tap is a gesture: keys and screen readers don't make any. */}
                <KeyView
                  role="button"
                  aria-label={`移除${nameOf(item) ?? ''}`}
                  keys={{ Enter: remove, ' ': remove }}
                  accessible
                  accessibilityActions={activation}
                  onAccessibilityAction={remove}
                >
                  <Icon name="a-shidia1qingchu" size={16} color={color.remove} />
                </KeyView>
              </Sortable.Touchable>
            </View>
          );
        }}
      />
    </GestureHandlerRootView>
  );
}

const activation = [{ name: 'activate' }];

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
