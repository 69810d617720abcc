import { numberedColorsFirst, toQuantityRows, toSizeRows, withStored, withUnordered } from './rows';

test('colours with whole numbers come first, rising', () => {
  const skus = ['B01', '12', 'A01', '07', '3', 'B01'].map((colorCode, place) => ({
    colorCode,
    place,
  }));
  expect(numberedColorsFirst(skus).map((rows) => rows.map(({ place }) => place))).toEqual([
    [4],
    [1],
    [0, 5],
    [2],
    [3],
  ]);
});

test('stored lines find their places, and none is lost', () => {
  const stored = [
    { skuId: 'gone', qcQuantity: 1 },
    { skuId: 'b', qcQuantity: 2 },
    { skuId: 'b', qcQuantity: 3 },
  ];
  const lines = withStored<{ skuId: string }>(
    [{ skuId: 'a' }, { skuId: 'b' }],
    stored,
    ({ skuId }) => skuId,
  );
  expect(lines).toEqual([{ skuId: 'a' }, stored[1], stored[0], stored[2]]);
});

const skus = [
  { colorCode: 'B', sizeCode: 'S', shapeCode: '', quantity: 4 },
  { colorCode: 'B', sizeCode: 'M', shapeCode: '', quantity: 0 },
  { colorCode: 'B', sizeCode: 'L', shapeCode: '', quantity: 0 },
  { colorCode: '1', sizeCode: 'S', shapeCode: '165', quantity: 2 },
  { colorCode: '1', sizeCode: 'M', shapeCode: '165', quantity: null },
];
const counted = [
  { colorCode: 'B', sizeCode: 'S', shapeCode: null, qcQuantity: 3, qualifiedQuantity: 2 },
  { colorCode: 'B', sizeCode: 'M', shapeCode: null, qcQuantity: 5, qualifiedQuantity: 5 },
  { colorCode: 'B', sizeCode: 'L', shapeCode: null },
  { colorCode: '1', sizeCode: 'S', shapeCode: '170', qcQuantity: 9 },
];

test.each([
  { isOrdered: true, shown: ['1 S undefined', 'B S 3', 'B M 5'] },
  { isOrdered: false, shown: ['1 S undefined', 'B S 3', 'B M 5', 'B L undefined'] },
])('quantities are matched by their codes, ordered: $isOrdered', ({ isOrdered, shown }) => {
  const rows = toQuantityRows(skus, counted, isOrdered);
  expect(rows.map((row) => `${row.colorCode} ${row.sizeCode} ${row.qcQuantity}`)).toEqual(shown);
});

test('an order lacks SKUs of its subject, which may have been inspected too', () => {
  const all = withUnordered([skus[0]], [{ ...skus[0], shapeCode: null, quantity: 9 }, skus[3]]);
  expect(all).toEqual([skus[0], { ...skus[3], quantity: 0 }]);
});

test('each size has a row, also where nobody says how it is measured', () => {
  const cell = (id: string, sizeId: string) => ({ id, sizeId, sizeInstructeDataId: 'p' });
  const position = { measuringPosition: '肩宽', measuringMethod: '平量' };
  const rows = toSizeRows(
    [
      { ...position, instructeDataDetails: [cell('1', 'm'), cell('2', 'x')] },
      { ...position, measuringMethod: '', instructeDataDetails: [cell('3', 'm')] },
      { measuringMethod: '平量', instructeDataDetails: [cell('4', 'm')] },
      { ...position, instructeDataDetails: null },
      { ...position, instructeDataDetails: [] },
    ],
    [{ sizeId: 'm', sizeName: 'M' }],
    [
      { id: '2', sizeDetailId: 'p', measuredValue: 45.5, sizeData: 45 },
      { id: '3', sizeDetailId: 'p', measuredValue: 39, sizeData: 38 },
    ],
    'sizeId',
  );
  expect(rows).toEqual([
    expect.objectContaining({ place: 0, sizeName: 'M', measuredValue: undefined }),
    expect.objectContaining({ place: 0, sizeName: undefined, measuredValue: 45.5, sizeData: 45 }),
    expect.objectContaining({ place: 1, sizeName: 'M', measuredValue: 39 }),
    { ...position, place: 3 },
  ]);
});
