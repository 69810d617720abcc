import { partition } from 'es-toolkit';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { Block } from './blocks';
import { placeOf, type LeafColumn, type Section } from './columns';
import { TableCell } from './TableCell';
import { TableSection } from './TableSection';

type Look<Row> = {
  sections: Section<Row>[];
  /** One height for every row, which cuts off what is higher. */
  rowHeight?: number;
  lines: StyleProp<ViewStyle>;
};

/**
 * One row, or several beside the cells that cover them. Those cells lie in layers of their own, which
 * are as high as the rows: neither needs to be measured for the other.
 */
export function TableRows<Row>({ block, ...look }: Look<Row> & { block: Block<Row> }) {
  const { columns, parts } = block;
  if (parts.length === 0) return <Line block={block} columns={columns} {...look} />;
  const pinned = look.sections.flatMap(({ edge, leaves }) => (edge ? leaves : []));
  const [above, below] = partition(columns, (column) => pinned.includes(column));
  return (
    <View style={styles.block}>
      {below.length > 0 && (
        <View style={styles.layer}>
          <Line block={block} columns={below} {...look} />
        </View>
      )}
      <View style={styles.layer}>
        {parts.map((part) => (
          <TableRows key={part.index} block={part} {...look} />
        ))}
      </View>
      {above.length > 0 && (
        <View style={styles.layer}>
          <Line block={block} columns={above} {...look} />
        </View>
      )}
    </View>
  );
}

type LineProps<Row> = Look<Row> & { block: Block<Row>; columns: LeafColumn<Row>[] };

/** Draws the cells of some columns, and keeps the place of the others. */
function Line<Row>({ block, columns, sections, rowHeight, lines }: LineProps<Row>) {
  const draw = (column: LeafColumn<Row>, position: number) =>
    columns.includes(column) ? (
      <TableCell key={position} row={block.row} index={block.index} column={column} lines={lines} />
    ) : (
      <View key={position} style={[styles.open, placeOf(column.width)]} />
    );
  return (
    <View
      role="row"
      style={[styles.line, rowHeight !== undefined && { height: rowHeight, overflow: 'hidden' }]}
    >
      {sections.map(({ edge, width, leaves }, place) =>
        leaves.some((column) => columns.includes(column)) ? (
          <TableSection key={place} edge={edge} width={width}>
            {leaves.map(draw)}
          </TableSection>
        ) : (
          <View key={place} style={[styles.open, placeOf(width)]} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', flexGrow: 1 },
  // The negative margin makes the next layer lie over this one, and not beside it.
  layer: { width: '100%', marginRight: '-100%', pointerEvents: 'box-none' },
  line: { flexDirection: 'row', flexGrow: 1, pointerEvents: 'box-none' },
  open: { pointerEvents: 'none' },
});
