import { daysAgo, otherMonth, weeksOf } from './days';

test.each([
  { month: '2027-03', weeks: 5, first: '2027-02-28', last: '2027-04-03' },
  { month: '2026-02', weeks: 4, first: '2026-02-01', last: '2026-02-28' },
  { month: '2027-05', weeks: 6, first: '2027-04-25', last: '2027-06-05' },
])('$month lies in $weeks weeks', ({ month, weeks, first, last }) => {
  const days = weeksOf(month);
  expect(days.map((week) => week.length)).toEqual(Array.from({ length: weeks }, () => 7));
  expect([days[0][0], days.at(-1)?.at(-1)]).toEqual([first, last]);
});

test.each([
  { day: '2027-02-28', days: 1 },
  { day: '2027-03-01', days: 0 },
  { day: '2027-03-03', days: -2 },
  { day: '2026-03-01', days: 365 },
  { day: '', days: null },
])('$day is $days days ago', ({ day, days }) => {
  expect(daysAgo(day, '2027-03-01')).toBe(days);
});

test('the months go on over the end of a year', () => {
  expect([otherMonth('2026-12', 1), otherMonth('2027-01', -1)]).toEqual(['2027-01', '2026-12']);
});
