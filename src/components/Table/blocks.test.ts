import { blocksOf, type Block } from './blocks';
import type { LeafColumn } from './columns';

type Row = { a?: number | null; b?: number | null };

const columns: LeafColumn<Row>[] = [
  { title: 'a', width: 1, dataIndex: 'a', rowSpanKey: 'a' },
  { title: 'b', width: 1, dataIndex: 'b', rowSpanKey: 'b' },
  { title: 'c', width: 1, render: () => null },
];

const heightOf = ({ parts }: Block<Row>): number =>
  parts.reduce((height, part) => height + heightOf(part), 0) || 1;

/** The cells of one column, each as its first row and its height. */
function cellsOf(title: string, blocks: Block<Row>[]): number[][] {
  return blocks.flatMap((block) => [
    ...block.columns
      .filter((column) => column.title === title)
      .map(() => [block.index, heightOf(block)]),
    ...cellsOf(title, block.parts),
  ]);
}

const apart = [
  [0, 1],
  [1, 1],
  [2, 1],
  [3, 1],
  [4, 1],
];

test.each([
  {
    name: 'two runs',
    spans: [3, 0, 0, 2, 0],
    cells: [
      [0, 3],
      [3, 2],
    ],
  },
  {
    name: 'beyond the last row',
    spans: [1, 1, 1, 9, 0],
    cells: [
      [0, 1],
      [1, 1],
      [2, 1],
      [3, 2],
    ],
  },
  { name: 'nothing but null or 0', spans: [null, null, 0, null, null], cells: apart },
  {
    name: 'no span field',
    spans: [undefined, undefined, 2, null, undefined],
    cells: [
      [0, 1],
      [1, 1],
      [2, 2],
      [4, 1],
    ],
  },
])('$name', ({ spans, cells }) => {
  const rows: Row[] = spans.map((a) => ({ a }));
  const blocks = blocksOf(rows, columns);
  expect(cellsOf('a', blocks)).toEqual(cells);
  expect(cellsOf('c', blocks)).toEqual(apart);
});

test('runs within a run', () => {
  const rows: Row[] = [
    { a: 4, b: 1 },
    { a: 0, b: 3 },
    { a: 0, b: 0 },
    { a: 0, b: 0 },
    { a: 1, b: 1 },
  ];
  const blocks = blocksOf(rows, columns);
  expect(cellsOf('a', blocks)).toEqual([
    [0, 4],
    [4, 1],
  ]);
  expect(cellsOf('b', blocks)).toEqual([
    [0, 1],
    [1, 3],
    [4, 1],
  ]);
  expect(cellsOf('c', blocks)).toEqual(apart);
});
