import { ITab } from '@/business/SampleGarment/states';
import type { SampleCirculateRecord } from '@/services/warehousecenter/sampleCirculate';

import { addUnit, linesOf, type CirculationLine, type CirculationUnit } from './circulationLines';

const unit = (more: Partial<CirculationUnit> = {}) =>
  ({ skuCode: 'S1', warehouseId: 'w1', location: 'A-01', ...more }) as CirculationUnit;

const countsOf = (lines: CirculationLine[]) => lines.map(({ count }) => count);

/** What the counts are after these were added one after the other. */
function add(tab: 0 | 1 | 2, ...units: [CirculationUnit, count?: number][]) {
  return units.reduce<CirculationLine[]>(
    (lines, [one, count]) => addUnit(lines, one, tab, { count }),
    [],
  );
}

test.each([
  { name: 'the same place twice', units: [unit(), unit()], counts: [2] },
  { name: 'another location', units: [unit(), unit({ location: null })], counts: [1, 1] },
  { name: 'another type', units: [unit(), unit({ templateTypeId: 't2' })], counts: [1, 1] },
  {
    name: 'a single piece twice, from another place',
    units: [unit({ uniqueCode: 'U1' }), unit({ uniqueCode: 'U1', location: 'B-01' })],
    counts: [1],
  },
  {
    name: 'two single pieces',
    units: [unit({ uniqueCode: 'U1' }), unit({ uniqueCode: 'U2' })],
    counts: [1, 1],
  },
])('lending $name: $counts', ({ units, counts }) => {
  expect(countsOf(add(ITab.LEND, ...units.map((one): [CirculationUnit] => [one])))).toEqual(counts);
});

test('of what somebody has, no more goes than there is, and each person has a line', () => {
  const held = unit({ lengUserId: 'p1', ids: ['r1', 'r2', 'r3'] });
  const other = unit({ lengUserId: 'p2', ids: ['r4'] });
  const lines = add(ITab.SUBTENANCY, [held, 2], [other], [held, 2], [other]);
  expect(lines).toMatchObject([
    { count: 3, ids: ['r1', 'r2', 'r3'] },
    { count: 1, ids: ['r4'] },
  ]);
});

test('what was typed and chosen for a line stays when more is added', () => {
  const held = unit({ lengUserId: 'p1', ids: ['r1', 'r2', 'r3'] });
  const [line] = add(ITab.RETURN, [held]);
  const changed = { ...line, count: 2, warehouseId: 'w2', location: null };
  const lines = addUnit([changed], unit({ skuCode: 'S2', ids: ['r9'] }), ITab.RETURN);
  expect(lines[0]).toBe(changed);
  expect(addUnit(lines, held, ITab.RETURN)[0]).toMatchObject({ count: 3, warehouseId: 'w2' });
});

test('chosen records all go, until a scan brings the others to the same line', () => {
  const record = (id: string) =>
    ({ ...unit({ lengUserId: 'p1' }), id, status: 1 }) as SampleCirculateRecord;
  const lines = linesOf([record('r2'), record('r1')], ITab.RETURN);
  expect(lines).toMatchObject([{ isFixed: true, count: 2, quantity: 2, ids: ['r2', 'r1'] }]);
  const held = unit({ lengUserId: 'p1', ids: ['r1', 'r2', 'r3', 'r4'], quantity: 4 });
  expect(addUnit(lines, held, ITab.RETURN)).toMatchObject([
    { isFixed: false, count: 3, quantity: 4, ids: ['r2', 'r1', 'r3', 'r4'] },
  ]);
});
