import type { ReactNode } from 'react';
import { FlatList, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Icon } from '@/components/Icon/Icon';
import { color, fontSize, space } from '@/components/theme';

type Props<Row> = {
  placeholder?: string;
  text: string;
  onSearchChange: (text: string) => void;
  /** Without it there is no glyph for the filters. */
  onFilterPress?: () => void;
  /** Filters narrow the list. */
  isFiltered: boolean;
  rows: Row[];
  keyOf: (row: Row) => string;
  isLoading: boolean;
  isChecked: (row: Row) => boolean;
  isSingle: boolean;
  listItem: (row: Row, isChecked: boolean, onCheckItem: (row: Row) => void) => ReactNode;
  onCheckItem: (row: Row) => void;
  loadMore: () => void;
  onCancel: () => void;
  onConfirm: () => void;
};

/** Search, rows and the two answers of a pick list. It fills the height that it is given. */
export function SelectItem<Row>({
  placeholder,
  text,
  onSearchChange,
  onFilterPress,
  isFiltered,
  rows,
  keyOf,
  isLoading,
  isChecked,
  isSingle,
  listItem,
  onCheckItem,
  loadMore,
  onCancel,
  onConfirm,
}: Props<Row>) {
  return (
    <View style={styles.content}>
      <View style={styles.search}>
        <View style={styles.field}>
          <Icon name="sousuo" size={20} color={color.secondary} />
          <TextInput
            aria-label={placeholder}
            allowFontScaling={false}
            placeholder={placeholder}
            placeholderTextColor={color.secondary}
            returnKeyType="search"
            value={text}
            onChangeText={onSearchChange}
            style={styles.input}
          />
        </View>
        {onFilterPress && (
          <Pressable role="button" aria-label="筛选" onPress={onFilterPress} style={styles.filter}>
            <Icon
              name="a-tongyonga5shaixuan"
              size={20}
              color={isFiltered ? color.primary : color.secondary}
            />
          </Pressable>
        )}
      </View>
      <View style={styles.rows}>
        <FlatList
          data={rows}
          extraData={isChecked}
          keyExtractor={keyOf}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          onEndReachedThreshold={0.4}
          onEndReached={loadMore}
          renderItem={({ item }) => (
            <Pressable
              role={isSingle ? 'radio' : 'checkbox'}
              aria-checked={isChecked(item)}
              onPress={() => onCheckItem(item)}
            >
              {listItem(item, isChecked(item), onCheckItem)}
            </Pressable>
          )}
        />
        {rows.length === 0 && !isLoading && <Empty />}
      </View>
      <View style={styles.footer}>
        <Pressable role="button" onPress={onCancel} style={styles.answer}>
          <Text style={styles.cancel}>取消</Text>
        </Pressable>
        <View style={styles.line} />
        <Pressable role="button" onPress={onConfirm} style={styles.answer}>
          <Icon name="a-tongyongaHduigou" size={16} color={color.primary} />
          <Text style={styles.confirm}>确定</Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: color.white },
  search: { flexDirection: 'row', alignItems: 'center', height: 40, marginHorizontal: space.m },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: 40,
    paddingHorizontal: space.m,
    borderRadius: 20,
    backgroundColor: color.background,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingVertical: 0,
    fontSize: fontSize.body,
    color: color.text,
    outlineWidth: 0,
  },
  filter: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginRight: -space.m,
  },
  rows: { flex: 1, marginTop: space.s },
  footer: {
    flexDirection: 'row',
    height: 56,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  answer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
  line: { width: 1, backgroundColor: color.background },
  cancel: { fontSize: fontSize.body, color: color.text },
  confirm: { fontSize: fontSize.body, color: color.primary },
});
