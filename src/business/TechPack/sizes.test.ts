import { toSizeLines } from './sizes';

const cellsOf = (names: string, washType?: number) =>
  names.split(' ').map((sizeName) => ({ sizeName, washType }));

const shown = (...question: Parameters<typeof toSizeLines>) =>
  toSizeLines(...question).map(({ label, cells }) =>
    [label, ...cells.map(({ sizeName }) => sizeName)].join(' ').trim(),
  );

test.each([
  { names: 'L S XXL M', expected: 'S M L XXL' },
  { names: 'XS M S XL L XXL 3XL', expected: 'XS S M XL L XXL 3XL' },
  { names: '155/80A 160/84A', expected: '155/80A 160/84A' },
])('$names are shown as $expected', ({ names, expected }) => {
  expect(shown(null, cellsOf(names))).toEqual([expected]);
});

const both = [...cellsOf('M S', 2), ...cellsOf('S L', 1)];

test.each([
  { selected: [], expected: ['S S M L'] },
  { selected: [2, 1], expected: ['洗水前 S L', '洗水后 S M'] },
  { selected: [2], expected: ['洗水后 S M'] },
  { selected: [3], expected: [] },
])('washing states $selected give the lines $expected', ({ selected, expected }) => {
  expect(shown(selected, both)).toEqual(expected);
});
