import { clamp } from 'es-toolkit';
import { useState } from 'react';
import { FlatList, StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { MoreToCome } from '@/components/Empty/MoreToCome';
import { color, space, text } from '@/components/theme';
import type { LoadState } from '@/utils/useLoad';

import { panelHeight } from './DropDownPanel';

type Entry = { id: string; name: string };

type Props<Item extends Entry> = {
  entries: readonly Item[];
  markedId?: string;
  /** What brings the entries. */
  load?: LoadState;
  /** Twice as wide as its neighbour, for the names of people and companies. */
  isWide?: boolean;
  /** The only column of its panel: the marked entry is set off more clearly. */
  isAlone?: boolean;
  onPress: (entry: Item) => void;
};

const rowHeight = 48;

/** Entries to choose from, below each other in a panel. They may be all suppliers of a brand. */
export function Column<Item extends Entry>({
  entries,
  markedId,
  load,
  isWide = false,
  isAlone = false,
  onPress,
}: Props<Item>) {
  const [firstInSight] = useState(() => {
    const inSight = Math.floor(panelHeight / rowHeight);
    const marked = entries.findIndex(({ id }) => id === markedId);
    return clamp(marked - (inSight >> 1), 0, Math.max(0, entries.length - inSight));
  });
  return (
    <FlatList
      data={entries}
      keyExtractor={({ id }) => id}
      extraData={markedId}
      initialScrollIndex={firstInSight || undefined}
      getItemLayout={(_, index) => ({ index, length: rowHeight, offset: rowHeight * index })}
      showsVerticalScrollIndicator={false}
      ListFooterComponent={load ? <MoreToCome load={load} /> : null}
      style={[styles.column, isWide && styles.wide, isAlone && styles.alone]}
      renderItem={({ item }) => (
        <Pressable
          role="radio"
          aria-checked={item.id === markedId}
          onPress={() => onPress(item)}
          style={[styles.row, isAlone && item.id === markedId && styles.markedRow]}
        >
          <Text numberOfLines={1} style={[styles.name, item.id === markedId && styles.marked]}>
            {item.name}
          </Text>
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, flexBasis: 0, borderRightWidth: 1, borderRightColor: color.background },
  wide: { flexGrow: 2 },
  alone: { borderRightWidth: 0 },
  row: { height: rowHeight, justifyContent: 'center', paddingHorizontal: space.xs },
  name: { ...text.body, textAlign: 'center' },
  markedRow: { backgroundColor: color.primaryTint },
  marked: { color: color.primary },
});
