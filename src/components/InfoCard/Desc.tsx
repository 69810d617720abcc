import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { shareOf } from '@/components/Layout/shareOf';
import type { SimpleColumn } from '@/components/SimpleTable/SimpleTable';
import { StackedFact } from '@/components/Text/StackedFact';
import { space } from '@/components/theme';
import { formatDate, formatText } from '@/utils/format';

/** A cell shows one field of the record; one of type "date" writes it as a date and time. */
export type DescColumn<Row> = SimpleColumn<Row> & { type?: 'date' };

type Cell = { label: ReactNode; value: ReactNode; key?: string };

type Props<Row> = {
  columns?: DescColumn<Row>[];
  data?: Row | null;
  /** Cells that are shown as they are, in place of columns and their record. */
  options?: Cell[];
  /** Cells to a line. */
  span?: 1 | 2 | 3 | 4 | 5 | 6;
};

/** A grid of small labels, each above its value. */
export function Desc<Row extends object>({ columns, data, options = [], span = 3 }: Props<Row>) {
  const cells: Cell[] =
    columns?.map((column) => ({
      key: String(column.dataIndex),
      label: column.title,
      value: data ? valueOf(column, data) : '-',
    })) ?? options;
  const width = shareOf(span);
  return (
    <View style={styles.grid}>
      {cells.map(({ key, label, value }, index) => (
        <StackedFact
          key={key ?? `key-${index}`}
          label={label}
          value={value}
          style={{ width, paddingRight: space.s }}
        />
      ))}
    </View>
  );
}

function valueOf<Row>({ dataIndex, render, type }: DescColumn<Row>, row: Row): ReactNode {
  const value = row[dataIndex];
  if (render) return render(value, row);
  return type === 'date' ? formatDate(value as string) : (formatText(value) as ReactNode);
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s },
});
