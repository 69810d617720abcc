/**
 * Lets neighbouring rows of one kind share a cell: the first of them tells, in `rowSpan`, how many
 * they are. A column merges its cells so with `rowSpanKey: 'rowSpan'`.
 */
export function withRowSpans<Row extends object>(
  rows: readonly Row[],
  kindOf: (row: Row) => unknown,
): (Row & { rowSpan: number })[] {
  const spans = rows.map(() => 0);
  let first = 0;
  rows.forEach((row, index) => {
    if (index > 0 && kindOf(row) !== kindOf(rows[index - 1])) first = index;
    spans[first] += 1;
  });
  return rows.map((row, index) => ({ ...row, rowSpan: spans[index] }));
}
