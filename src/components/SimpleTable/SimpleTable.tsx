import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TextSlot } from '@/components/Layout/TextSlot';
import { color, radius, space, text } from '@/components/theme';

/** A column shows one field of a record, as it is or as `render` writes it. */
export type SimpleColumn<Row> = {
  [Field in keyof Row]-?: {
    title: string;
    dataIndex: Field;
    render?: (value: Row[Field], row: Row) => ReactNode;
  };
}[keyof Row];

type Props<Row> = {
  columns: SimpleColumn<Row>[];
  dataSource?: Row[];
  /** The field that identifies a row. */
  rowKey?: keyof Row | 'id';
};

/** A small table for a few short rows: equal columns, and no scrolling of its own. */
export function SimpleTable<Row extends object>({
  columns,
  dataSource = [],
  rowKey = 'id',
}: Props<Row>) {
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.header]}>
        {columns.map(({ title, dataIndex }) => (
          <View key={String(dataIndex)} style={styles.cell}>
            <Text style={styles.title}>{title}</Text>
          </View>
        ))}
      </View>
      {dataSource.map((row, index) => (
        <View key={String(row[rowKey as keyof Row] || `key-${index}`)} style={styles.row}>
          {columns.map(({ dataIndex, render }) => (
            <View key={String(dataIndex)} style={styles.cell}>
              <TextSlot style={text.small}>
                {render ? render(row[dataIndex], row) : (row[dataIndex] as ReactNode)}
              </TextSlot>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { borderWidth: 1, borderColor: color.border, borderRadius: radius.m },
  row: { flexDirection: 'row', alignItems: 'center' },
  header: { borderBottomWidth: 1, borderBottomColor: color.border },
  cell: { flex: 1, paddingVertical: space.s, paddingHorizontal: space.m },
  title: { ...text.note, fontWeight: '500' },
});
