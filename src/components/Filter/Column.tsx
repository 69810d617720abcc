import { ActivityIndicator, FlatList, Pressable, StyleSheet, Text } from 'react-native';

import { color, space, text } from '@/components/theme';

type Entry = { id: string; name: string };

type Props<Item extends Entry> = {
  entries: readonly Item[];
  markedId?: string;
  isLoading?: boolean;
  /** Twice as wide as its neighbour, for the names of people and companies. */
  isWide?: boolean;
  onPress: (entry: Item) => void;
};

const rowHeight = 48;

/** One of the columns that stand side by side in a panel. It may hold all suppliers of a brand. */
export function Column<Item extends Entry>({
  entries,
  markedId,
  isLoading = false,
  isWide = false,
  onPress,
}: Props<Item>) {
  return (
    <FlatList
      data={entries}
      keyExtractor={({ id }) => id}
      extraData={markedId}
      getItemLayout={(_, index) => ({ index, length: rowHeight, offset: rowHeight * index })}
      showsVerticalScrollIndicator={false}
      ListFooterComponent={
        isLoading ? <ActivityIndicator color={color.primary} style={styles.row} /> : null
      }
      style={[styles.column, isWide && styles.wide]}
      renderItem={({ item }) => (
        <Pressable
          role="radio"
          aria-checked={item.id === markedId}
          onPress={() => onPress(item)}
          style={styles.row}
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
  row: { height: rowHeight, justifyContent: 'center', paddingHorizontal: space.xs },
  name: { ...text.body, textAlign: 'center' },
  marked: { color: color.primary },
});
