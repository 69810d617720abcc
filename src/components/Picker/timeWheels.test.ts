import dayjs from 'dayjs';

import { indexOn, labelsOf, timeOn, type TimeWheel } from './timeWheels';

const days: TimeWheel[] = [
  { unit: 'year', name: '年', first: 2020, count: 11 },
  { unit: 'month', name: '月', first: 0, count: 12 },
  { unit: 'date', name: '日', first: 1, count: 31 },
];

test.each([
  { before: '2024-02-29', turned: [3, 1, 28], expected: '2023-02-28' },
  { before: '2024-03-31', turned: [4, 3, 30], expected: '2024-04-30' },
  { before: '2024-01-31', turned: [4, 1, 30], expected: '2024-02-29' },
  { before: '2024-02-29', turned: [4, 2, 30], expected: '2024-03-31' },
])('$before turned to $turned: $expected', ({ before, turned, expected }) => {
  const time = timeOn(days, turned, dayjs(`${before} 14:07:09`));
  expect(time.format('YYYY-MM-DD HH:mm:ss')).toBe(`${expected} 14:07:09`);
});

test.each([
  { step: 30, count: 2, time: '10:47', label: '30分' },
  { step: 7, count: 8, time: '10:59', label: '49分' },
  { step: 1, count: 60, time: '10:05', label: '5分' },
])('$time stands on $label of a wheel in steps of $step', ({ step, count, time, label }) => {
  const minutes: TimeWheel = { unit: 'minute', name: '分', first: 0, count, step };
  expect(labelsOf(minutes)[indexOn(minutes, dayjs(`2024-03-05 ${time}`))]).toBe(label);
});
