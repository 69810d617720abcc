import { groupBy } from 'es-toolkit';
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { PlaceAhead } from '@/components/Layout/PlaceAhead';
import { color, radius } from '@/components/theme';

import { blocksOf, type Block } from './blocks';
import { arrangeColumns, widthOf, type BorderStyle, type ColumnDefinition } from './columns';
import { TableScroll } from './scroll';
import { TableHeader } from './TableHeader';
import { TableRows } from './TableRows';

const rowsAtOnce = 5;
/** Of most rows: they have one line of text. */
const usualHeight = 33;

type Props<Row> = {
  data?: Row[] | null;
  columns: ColumnDefinition<Row>[];
  /** One height for every row. No column is pinned then, and no cell covers several rows. */
  rowHeight?: number;
  /** False leaves out the lines between the cells. */
  bordered?: boolean;
  borderStyle?: BorderStyle;
  headerStyle?: StyleProp<ViewStyle>;
  /** With a `maxHeight` the rows scroll under the header. */
  tableStyle?: StyleProp<ViewStyle>;
};

/** Rows under a header that stays. It scrolls sideways when its columns need more room than it has. */
export function Table<Row extends object>({
  data,
  columns,
  rowHeight,
  bordered = true,
  borderStyle = { borderColor: color.border, borderWidth: 1 },
  headerStyle,
  tableStyle,
}: Props<Row>) {
  const rows = data ?? [];
  // Columns in a group aren't looked at: they cover several rows only if another column does so or is pinned.
  const isPlain =
    rowHeight !== undefined || !columns.some((column) => column.fixed || column.rowSpanKey);
  const sections = arrangeColumns(columns, rowHeight === undefined);
  const leaves = sections.flatMap((section) => section.leaves);
  const blocks = isPlain
    ? rows.map((row, index) => ({ index, row, columns: leaves, parts: [] }))
    : blocksOf(rows, leaves);
  // A long table shows its first rows at once, and the others as they come near the screen: hundreds together
  // would hold up the page. Their place is kept, so that what follows the table stays where it is.
  const parts = Object.values(groupBy(blocks, ({ index }) => Math.floor(index / rowsAtOnce)));
  const [count, setCount] = useState(1);
  const missing = count < parts.length ? rows.length - parts[count][0].index : 0;

  const { borderColor, borderWidth } = borderStyle;
  const lines = bordered && {
    borderColor,
    borderRightWidth: borderWidth,
    borderBottomWidth: borderWidth,
  };
  return (
    <View
      role="table"
      style={[
        styles.table,
        { borderColor, borderTopWidth: borderWidth, borderLeftWidth: borderWidth },
        tableStyle,
      ]}
    >
      <TableScroll
        width={widthOf(columns)}
        header={
          <TableHeader sections={sections} borderStyle={borderStyle} headerStyle={headerStyle} />
        }
      >
        {parts.slice(0, count).map((part, place) => (
          <Part key={place} blocks={part} sections={sections} rowHeight={rowHeight} lines={lines} />
        ))}
        {missing > 0 && (
          <PlaceAhead
            key={count}
            height={missing * (rowHeight ?? usualHeight)}
            onNear={() => setCount(count + 1)}
          />
        )}
      </TableScroll>
      {rows.length === 0 && (
        <View style={[styles.empty, lines]}>
          <Empty />
        </View>
      )}
    </View>
  );
}

type PartProps<Row> = Omit<ComponentProps<typeof TableRows<Row>>, 'block'> & {
  blocks: Block<Row>[];
};

/** Some rows, which aren't drawn again while others come below them. */
function Part<Row>({ blocks, ...look }: PartProps<Row>) {
  return blocks.map((block) => <TableRows key={block.index} block={block} {...look} />);
}

const styles = StyleSheet.create({
  table: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: radius.m,
    borderTopRightRadius: radius.m,
    backgroundColor: color.white,
  },
  // Gives way before the header does, where the table may not be so high.
  empty: { height: 200, flexShrink: 100 },
});
