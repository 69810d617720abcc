import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';

import { proposedType, sortTypes } from './versionValues';

const type = (id: string, basicDataSort?: number) =>
  ({ id, basicDataName: id, basicDataSort, basicDataStatus: 1 }) as BasicDataItem;

test.each([
  ['ABCD', 'A', 'B'],
  ['ABCD', 'B', 'C'],
  ['ABCD', 'C', 'C'], // D would be the last
  ['ABCD', 'D', 'D'],
  ['ABCD', 'unknown', 'A'],
  ['A', 'unknown', undefined],
  ['A', 'A', 'A'],
  ['', 'A', undefined],
])('of %s, after %s comes %s', (types, current, expected) => {
  expect(
    proposedType(
      [...types].map((id) => type(id)),
      current,
    ),
  ).toBe(expected);
});

test('types stand in their own order, those without a place first', () => {
  const sorted = sortTypes([type('C', 3), type('A'), type('B', 1), type('D', 3)]);
  expect(sorted.map(({ id }) => id).join('')).toBe('ABCD');
});
