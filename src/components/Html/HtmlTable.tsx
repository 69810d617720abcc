import { sumBy } from 'es-toolkit';
import type { ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';

import { color, space } from '@/components/theme';

import type { Cell } from './types';

type Props = {
  rows: readonly (readonly Cell[])[];
  width: number;
  renderCell: (cell: Cell, width: number) => ReactNode;
};

/** Columns of one width. A table that needs more room than there is scrolls sideways. */
export function HtmlTable({ rows, width, renderCell }: Props) {
  const columns = Math.max(...rows.map((row) => sumBy(row, ({ span }) => span)));
  const columnWidth = Math.max((width - 1) / columns, 72);
  return (
    <ScrollView
      horizontal
      // By keys, Safari scrolls only what is a tab stop.
      tabIndex={Platform.OS === 'web' && columnWidth * columns > width ? 0 : undefined}
      style={{ maxWidth: width }}
      contentContainerStyle={styles.table}
    >
      <View style={styles.frame}>
        {rows.map((row, rowIndex) => (
          <View key={rowIndex} style={styles.row}>
            {row.map((cell, index) => (
              <View key={index} style={[styles.cell, { width: columnWidth * cell.span }]}>
                {renderCell(cell, columnWidth * cell.span - 2 * space.xs - 1)}
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  table: { marginVertical: space.xs },
  frame: { borderLeftWidth: 1, borderBottomWidth: 1, borderColor: color.faint },
  row: { flexDirection: 'row', borderTopWidth: 1, borderColor: color.faint },
  cell: {
    padding: space.xs,
    borderRightWidth: 1,
    borderColor: color.faint,
  },
});
