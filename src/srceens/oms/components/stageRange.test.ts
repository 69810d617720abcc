import dayjs from 'dayjs';

import { isInOrder, rangeAround, timeOf, withSide, type StageRange } from './stageRange';

test.each([
  { clock: '10:47', slot: ['10:30', '11:00'] },
  { clock: '10:00', slot: ['10:00', '10:30'] },
  { clock: '23:40', slot: ['23:30', '00:00'] },
])('at $clock the sheet starts with $slot, or today', ({ clock, slot }) => {
  const now = dayjs(`2027-03-01 ${clock}`);
  expect(rangeAround('time', now)).toEqual(slot);
  expect(rangeAround('date', now)).toEqual(['2027-03-01', '2027-03-01']);
});

test.each<{ before: StageRange; side: 'start' | 'end'; turned: string; after: StageRange }>([
  { before: ['10:30', '11:00'], side: 'start', turned: '14:00', after: ['14:00', '14:30'] },
  { before: ['10:30', '16:00'], side: 'start', turned: '14:00', after: ['14:00', '16:00'] },
  { before: ['10:30', '00:00'], side: 'start', turned: '14:00', after: ['14:00', '00:00'] },
  { before: ['10:30', '11:00'], side: 'start', turned: '23:30', after: ['23:30', '00:00'] },
  { before: ['10:30', '11:00'], side: 'end', turned: '09:00', after: ['10:30', '09:00'] },
])('$before with its $side turned to $turned: $after', ({ before, side, turned, after }) => {
  expect(withSide('time', before, side, timeOf('time', turned))).toEqual(after);
});

test('a first day behind the last one takes it along', () => {
  const day = timeOf('date', '2027-03-05');
  expect(withSide('date', ['2027-03-01', '2027-03-01'], 'start', day)).toEqual([
    '2027-03-05',
    '2027-03-05',
  ]);
});

test.each<{ range: StageRange; expected: boolean }>([
  { range: ['14:00', '10:00'], expected: false },
  { range: ['14:00', '14:00'], expected: true },
  { range: ['23:30', '00:00'], expected: true },
  { range: ['2027-03-02', '2027-03-01'], expected: false },
  { range: ['2027-03-01', '2027-03-01'], expected: true },
])('$range is in order: $expected', ({ range, expected }) => {
  expect(isInOrder(range)).toBe(expected);
});
