import { sumBy } from 'es-toolkit';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type Edge = 'left' | 'right';

type Column<Row> = {
  title: string;
  /** Columns that leave room share it in proportion to their widths. */
  width: number;
  /** Keeps the column in view while the others scroll sideways. */
  fixed?: Edge;
  cellTextStyle?: StyleProp<TextStyle>;
  /** The field that tells how many rows a cell covers: 1 when missing, 0 where a cell above covers the row. */
  rowSpanKey?: keyof Row;
  children?: undefined;
};

/** Shows one field of the record: as text, or as `render` draws it. */
type FieldColumn<Row> = {
  [Field in keyof Row]-?: Column<Row> & {
    dataIndex: Field;
    /**
     * Is called again only when the record has changed, so it must take all that it shows from there.
     * `index` counts the rows from 0.
     */
    render?(value: Row[Field], row: Row, index: number): ReactNode;
  };
}[keyof Row];

/** Shows something that is no field of the record. */
type FreeColumn<Row> = Column<Row> & {
  dataIndex?: undefined;
  render(value: undefined, row: Row, index: number): ReactNode;
};

/** Several columns under a common title. They are fixed as their group is. */
type ColumnGroup<Row> = {
  title: string;
  fixed?: Edge;
  dataIndex?: undefined;
  rowSpanKey?: undefined;
  children: ColumnDefinition<Row>[];
};

export type ColumnDefinition<Row> = FieldColumn<Row> | FreeColumn<Row> | ColumnGroup<Row>;

/** A column with cells of its own, whatever it shows. */
export type LeafColumn<Row> = Column<Row> & {
  dataIndex?: keyof Row;
  render?(value: unknown, row: Row, index: number): ReactNode;
};

export type BorderStyle = { borderColor: string; borderWidth: number };

/** Columns that stay at one edge together, or scroll together. */
export type Section<Row> = {
  edge?: Edge;
  width: number;
  columns: ColumnDefinition<Row>[];
  leaves: LeafColumn<Row>[];
};

const edges = ['left', undefined, 'right'] as const;

/** The columns as they stand from left to right. */
export function arrangeColumns<Row>(
  columns: ColumnDefinition<Row>[],
  canPin: boolean,
): Section<Row>[] {
  return edges
    .map((edge) => {
      const own = columns.filter(({ fixed }) => fixed === edge);
      return {
        edge: canPin ? edge : undefined,
        width: widthOf(own),
        columns: own,
        leaves: own.flatMap(leavesOf),
      };
    })
    .filter(({ leaves }) => leaves.length > 0);
}

function leavesOf<Row>(column: ColumnDefinition<Row>): LeafColumn<Row>[] {
  return column.children ? column.children.flatMap(leavesOf) : [column];
}

export function widthOf<Row>(columns: ColumnDefinition<Row>[]): number {
  return sumBy(columns.flatMap(leavesOf), ({ width }) => width);
}

/** Columns share the width of their row as their own widths are to one another. */
export function placeOf(width: number) {
  return { width, flexGrow: width, flexShrink: 0 };
}
