import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ListFooter } from '@/components/BaseList/ListFooter';
import { VirtualList } from '@/components/BaseList/VirtualList';
import { Pressable } from '@/components/Button/Pressable';
import { Empty } from '@/components/Empty/Empty';
import { LoadFailed } from '@/components/Empty/LoadFailed';
import { Icon } from '@/components/Icon/Icon';
import { searchBox } from '@/components/Search/searchBox';
import { SheetFooter } from '@/components/Sheet/SheetFooter';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, space } from '@/components/theme';

import { PickRow, type ListItem } from './PickRow';
import type { PickList } from './usePickList';
import type { Picks } from './usePicks';

type Props<Row> = {
  placeholder?: string;
  list: PickList<Row>;
  picks: Picks<Row>;
  keyOf: (row: Row) => string;
  isMultiple: boolean;
  listItem: ListItem<Row>;
  /** Without it there is no glyph for the filters. */
  onFilterPress?: () => void;
  onCancel: () => void;
  onConfirm: () => void;
};

/** Search, rows and the two answers of a pick list. It fills the height that it is given. */
export function SelectItem<Row>({
  placeholder,
  list: { text, setText, isSearching, isFiltered, rows, status, hasNextPage, loadMore },
  picks: { isChecked, onCheckItem },
  keyOf,
  isMultiple,
  listItem,
  onFilterPress,
  onCancel,
  onConfirm,
}: Props<Row>) {
  return (
    <View style={styles.content}>
      <View style={styles.search}>
        <NewTextInput
          aria-label={placeholder}
          autoCapitalize="none"
          autoCorrect={false}
          placeholder={placeholder}
          returnKeyType="search"
          value={text}
          onChangeText={setText}
          left={<Icon name="sousuo" size={20} color={color.secondary} />}
          containerStyle={styles.field}
          style={styles.input}
        />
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
        {rows.length > 0 && (
          <VirtualList
            data={rows}
            keyExtractor={keyOf}
            keyboardShouldPersistTaps="handled"
            onEndReached={loadMore}
            ListFooterComponent={
              hasNextPage ? (
                <ListFooter hasNextPage hasFailed={status === 'failed'} loadMore={loadMore} />
              ) : null
            }
            renderItem={({ item }) => (
              <PickRow
                row={item}
                isChecked={isChecked(item)}
                isMultiple={isMultiple}
                listItem={listItem}
                onCheckItem={onCheckItem}
              />
            )}
          />
        )}
        {rows.length === 0 && status === 'idle' && <Empty />}
        {rows.length === 0 && status === 'failed' && <LoadFailed onRetry={loadMore} />}
        {isSearching && (
          <ActivityIndicator color={color.primary} size="large" style={styles.searching} />
        )}
      </View>
      <SheetFooter
        cancelText="取消"
        onCancel={onCancel}
        confirmText="确定"
        confirmIcon="a-tongyongaHduigou"
        onConfirm={onConfirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: color.white },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginHorizontal: space.m,
    marginBottom: space.s,
  },
  field: { ...searchBox, backgroundColor: color.background },
  input: { height: 40, paddingHorizontal: 0, backgroundColor: 'transparent' },
  filter: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginRight: -space.m,
  },
  rows: { flex: 1 },
  searching: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
