import { ITab } from '@/business/SampleGarment/states';

import type { CirculationLine } from './circulationLines';
import { findFault } from './findFault';

const person = { label: '周敏', value: 'p1', kind: 1 as const };
const line = (more: Partial<CirculationLine> = {}) =>
  ({
    sampleCode: '27TX',
    count: 2,
    ids: ['r1', 'r2'],
    lengUserId: 'p2',
    ...more,
  }) as CirculationLine;

test.each([
  { tab: ITab.LEND, person: '' as const, fault: '请选择借样衣人' },
  { tab: ITab.RETURN, person: { ...person, value: '' }, fault: '请选择归还人' },
  { tab: ITab.SUBTENANCY, lines: [], fault: '请选择转借明细' },
  { tab: ITab.LEND, lines: [line(), line({ count: 0 })], fault: '数量必须是大于0的整数' },
  { tab: ITab.LEND, lines: [line({ count: '' })], fault: '数量必须是大于0的整数' },
  { tab: ITab.RETURN, lines: [line({ count: 1.5 })], fault: '数量必须是大于0的整数' },
  // What is lent has no records yet.
  { tab: ITab.LEND, lines: [line({ count: 9, ids: [] })], fault: undefined },
  { tab: ITab.RETURN, lines: [line({ count: 3 })], fault: '超出最大待还数量' },
  { tab: ITab.SUBTENANCY, lines: [line({ count: 3 })], fault: '超出最大持有数量' },
  { tab: ITab.RETURN, lines: [line({ lengUserId: 'p1' })], fault: undefined },
  {
    tab: ITab.SUBTENANCY,
    lines: [line(), line({ sampleCode: '27LY', lengUserId: 'p1' })],
    fault: '27LY借出人是自己，无需转借',
  },
])('tab $tab: $fault', ({ tab, fault, ...batch }) => {
  expect(findFault(tab, { person, remark: '', lines: [line()], ...batch })).toBe(fault);
});
