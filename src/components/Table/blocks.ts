import { partition } from 'es-toolkit';

import type { LeafColumn } from './columns';

/** Rows that stand beside cells which cover all of them. Most blocks are a single row. */
export type Block<Row> = {
  /** Of its first row, counted from 0. */
  index: number;
  row: Row;
  /** The columns in which one cell is as high as the block. */
  columns: LeafColumn<Row>[];
  /** The rows with their other cells, unless it is a single one. */
  parts: Block<Row>[];
};

/**
 * Puts rows together where a cell covers several of them. Should a cell cover more rows than the block
 * has in which it starts, it ends with the block.
 */
export function blocksOf<Row>(rows: Row[], columns: LeafColumn<Row>[], first = 0): Block<Row>[] {
  const blocks: Block<Row>[] = [];
  let at = 0;
  while (at < rows.length) {
    const row = rows[at];
    const height = Math.max(1, ...columns.map((column) => spanOf(row, column)));
    const covered = rows.slice(at, at + height);
    const [own, others] = partition(columns, (column) => spanOf(row, column) >= covered.length);
    const index = first + at;
    const parts = covered.length > 1 ? blocksOf(covered, others, index) : [];
    blocks.push({ index, row, columns: own, parts });
    at += covered.length;
  }
  return blocks;
}

/** At least 1: a row that says 0 or null has a cell of its own, unless a cell above does cover it. */
const spanOf = <Row>(row: Row, { rowSpanKey }: LeafColumn<Row>): number =>
  Math.max(1, (rowSpanKey && Number(row[rowSpanKey])) || 1);
