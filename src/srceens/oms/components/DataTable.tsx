import { router } from 'expo-router';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { EmptyCompact } from '@/components/Empty/Empty';
import { WebIcon } from '@/components/Icon/Icon';
import type { ColumnDefinition } from '@/components/Table/columns';
import { Table } from '@/components/Table/Table';
import { color, space, text } from '@/components/theme';
import { acrossTableStore, type AcrossTable } from '@/store/portalStores';
import { asList } from '@/utils/asList';

type Props<Row> = {
  title: string;
  list?: Row[] | null;
  columns: ColumnDefinition<Row>[];
  style?: StyleProp<ViewStyle>;
};

/**
 * A table with its title, which can be read on the whole screen, turned on its side:
 * `<DataTable title="SKU" list={style.skuInfos} columns={skuColumns} />`.
 */
export function DataTable<Row extends object>({ title, list, columns, style }: Props<Row>) {
  const rows = asList(list);
  const turn = () => {
    acrossTableStore.setState({ title, columns, list: rows } as unknown as AcrossTable);
    router.push('/oms/acrossTable');
  };
  return (
    <View style={[styles.box, style]}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {rows.length > 0 && (
          <SmallPressable role="button" aria-label={`横屏查看${title}`} onPress={turn}>
            <WebIcon name="hengping" size={16} color={color.secondary} />
          </SmallPressable>
        )}
      </View>
      {rows.length > 0 ? <Table data={rows} columns={columns} /> : <EmptyCompact />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: space.m, padding: space.m },
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { ...text.strong, flex: 1 },
});
