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
  const isPinned = (column: LeafColumn<Row>) => pinned.includes(column);
  return (
    <View style={styles.block}>
      <View style={styles.layer}>
        <Line block={block} columns={columns.filter((column) => !isPinned(column))} {...look} />
      </View>
      <View style={styles.layer}>
        {parts.map((part) => (
          <TableRows key={part.index} block={part} {...look} />
        ))}
      </View>
      <View style={styles.layer}>
        <Line block={block} columns={columns.filter(isPinned)} {...look} />
      </View>
    </View>
  );
}

type LineProps<Row> = Look<Row> & { block: Block<Row>; columns: LeafColumn<Row>[] };

/** Keeps a place for every column, and draws the cells of some. */
function Line<Row>({ block, columns, sections, rowHeight, lines }: LineProps<Row>) {
  return (
    <View
      role="row"
      style={[styles.line, rowHeight !== undefined && { height: rowHeight, overflow: 'hidden' }]}
    >
      {sections.map(({ edge, width, leaves }, place) => (
        <TableSection key={place} edge={edge} width={width}>
          {leaves.map((column, position) =>
            columns.includes(column) ? (
              <TableCell
                key={position}
                row={block.row}
                index={block.index}
                column={column}
                lines={lines}
              />
            ) : (
              <View key={position} style={[styles.open, placeOf(column.width)]} />
            ),
          )}
        </TableSection>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', flexGrow: 1 },
  // Takes up the whole width and gives it back to the next layer.
  layer: { width: '100%', marginRight: '-100%', pointerEvents: 'box-none' },
  line: { flexDirection: 'row', flexGrow: 1, pointerEvents: 'box-none' },
  open: { pointerEvents: 'none' },
});
