import { isEqual } from 'es-toolkit';
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { color, space } from '@/components/theme';
import { formatText } from '@/utils/format';

import { placeOf, type LeafColumn } from './columns';
import { TextBox } from './TextBox';

type Props<Row> = {
  row: Row;
  /** Of the row, counted from 0. */
  index: number;
  column: LeafColumn<Row>;
  lines: StyleProp<ViewStyle>;
};

function Cell<Row>({ row, index, column, lines }: Props<Row>) {
  const content = contentOf(row, index, column);
  const box = [styles.cell, placeOf(column.width), lines];
  const isText = typeof content === 'string' || typeof content === 'number';
  return isText ? (
    <TextBox role="cell" style={box} textStyle={[styles.text, column.cellTextStyle]}>
      {content}
    </TextBox>
  ) : (
    <View role="cell" style={box}>
      {content}
    </View>
  );
}

function contentOf<Row>(row: Row, index: number, { dataIndex, render }: LeafColumn<Row>) {
  const value = dataIndex && row[dataIndex];
  return render ? render(value, row, index) : String(formatText(value));
}

/** A table draws its cells again only where something else is to be seen. */
export const TableCell = memo(Cell<object>, (before, now) => {
  const { title, dataIndex, width, render } = before.column;
  const { column } = now;
  if (title !== column.title || dataIndex !== column.dataIndex || width !== column.width) {
    return false;
  }
  return render || !dataIndex
    ? isEqual(before.row, now.row)
    : before.row[dataIndex] === now.row[dataIndex];
}) as typeof Cell;

const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.white },
  text: { maxWidth: '100%', padding: space.s, textAlign: 'center' },
});
