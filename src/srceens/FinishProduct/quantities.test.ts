import type { ProductDetail } from '@/services/developecenter/product';
import type { QcSkuLine } from '@/services/productordercenter/productQc';

import {
  canBeSaved,
  lineOf,
  linesOf,
  qualifiedRate,
  toRows,
  unqualifiedTotal,
  withStored,
} from './quantities';

const product: ProductDetail = {
  id: 'p',
  productCode: 'A',
  productName: 'A',
  productSkcs: [
    { id: '1', productColorCode: 'C.1', productColorName: '藏青' },
    { id: '2', productColorCode: '02', productColorName: '米白' },
  ],
};
const counts = [
  { skcCode: '02', orderQuantity: 100, alreadyQcQuantity: 120 },
  { skcCode: 'C.1', orderQuantity: 100, alreadyQcQuantity: 30 },
];
const none = { isFullCheck: false, unqualified: 0 };
const full = { isFullCheck: true, unqualified: 4 };

const store = (qcSkus: QcSkuLine[]) => linesOf({ productId: 'p', productQcDimension: 2, qcSkus });

/** The lines by colour as they would be saved. */
const saved = (lines: QcSkuLine[], presets = none, known = true) => {
  const stored = store(lines);
  const rows = known ? toRows(2, 'p', product, counts) : [];
  return withStored(rows, stored, 2, 'p').map((row) => lineOf(row, { stored, ...presets }));
};

test.each([
  { name: 'nothing typed', stored: [], presets: none, quantities: [undefined, undefined] },
  { name: 'full check', stored: [], presets: full, quantities: [70, 0] },
  {
    name: 'stored before preset',
    stored: [{ id: 'x', skcCode: 'C.1', qcQuantity: 12 }],
    presets: full,
    quantities: [12, 0],
  },
  {
    name: 'stored without a quantity',
    stored: [{ productId: 'p', skcCode: 'C.1', qcQuantity: null }],
    presets: full,
    quantities: [null, 0],
  },
  {
    name: 'a colour that the style has no more',
    stored: [{ productId: 'p', skcCode: '旧', qcQuantity: 5 }],
    presets: none,
    quantities: [undefined, undefined, 5],
  },
])('$name', ({ stored, presets, quantities }) => {
  const lines = saved(stored, presets);
  expect(lines.map(({ qcQuantity }) => qcQuantity)).toEqual(quantities);
  expect(lines.every((line) => line.productId === 'p' && !line.id)).toBe(true);
});

test('stored lines stand before the platform has told of the style', () => {
  const stored = { productId: 'p', skcCode: 'C.1', qcQuantity: 3, qualifiedQuantity: 2 };
  expect(saved([{ id: 'x', ...stored }], none, false)).toEqual([
    { ...stored, unqualifiedQuantity: null },
  ]);
});

test('typed quantities win, also the cleared ones', () => {
  const [row] = toRows(2, 'p', product, counts);
  const stored = store([{ skcCode: 'C.1', qcQuantity: 3 }]);
  const typed = { [row.key]: { qcQuantity: '' as const, qualifiedQuantity: undefined } };
  expect(lineOf(row, { typed, stored, ...full })).toMatchObject({
    qcQuantity: '',
    qualifiedQuantity: null,
  });
});

test('what the quality items say is preset for the style alone', () => {
  const [row] = toRows(1, 'p', product, [{ productId: 'p', orderQuantity: 9 }]);
  const line = { productId: 'p', qcQuantity: 9, unqualifiedQuantity: 4 };
  expect(lineOf(row, { stored: {}, ...full })).toEqual(line);
  const stored = { [row.key]: { ...line, unqualifiedQuantity: 20 } };
  expect(lineOf(row, { stored, ...full })).toEqual(line);
  const typed = { [row.key]: { unqualifiedQuantity: 5 } };
  expect(lineOf(row, { stored, typed, ...full }).unqualifiedQuantity).toBe(5);
  expect(saved([], full)[0].unqualifiedQuantity).toBeUndefined();
});

test.each([
  { pairs: [[8, 7]], rate: 88 },
  { pairs: [[8, 1]], rate: 13 },
  { pairs: [[10, 12]], rate: 120 },
  {
    pairs: [
      [10, 5],
      [10, ''],
      [10, 2],
    ],
    rate: 23,
  },
  { pairs: [['', 3]], rate: 0 },
] as { pairs: [number | '', number | ''][]; rate: number }[])('$pairs: $rate%', (row) => {
  const lines = row.pairs.map(([qcQuantity, qualifiedQuantity]) => ({
    qcQuantity,
    qualifiedQuantity,
  }));
  expect(qualifiedRate(lines)).toBe(row.rate);
});

test.each([
  { mode: 1, items: [{ unqualifiedQuantity: 2 }, { unqualifiedQuantity: '' as const }], total: 2 },
  { mode: 2, items: [{ bigBadPoint: 1, smallBadPoint: 2 }, { smallBadPoint: 2 }], total: 2 },
  { mode: 2, items: [{ smallBadPoint: 2 }], total: 0 },
])('$items make $total unqualified pieces', ({ mode, items, total }) => {
  expect(unqualifiedTotal(mode, items)).toBe(total);
});

test.each([
  { line: { qcQuantity: 0, qualifiedQuantity: 5 }, expected: false },
  { line: { qcQuantity: '' as const, unqualifiedQuantity: 1 }, expected: false },
  { line: { qcQuantity: '' as const, qualifiedQuantity: null }, expected: true },
  { line: { qcQuantity: 1 }, expected: true },
])('$line can be saved: $expected', ({ line, expected }) => {
  expect(canBeSaved(line)).toBe(expected);
});
