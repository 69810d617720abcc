import { toPercent } from './toPercent';

test.each([
  [0.05, 5],
  [0.07, 7],
  [0.1234, 12.34],
  ['0.29', 29],
  [-0.03, -3],
  [0, 0],
  ['', ''],
  ['约3%', '约3%'],
  [null, null],
  [undefined, undefined],
])('%p is %p', (ratio, expected) => {
  expect(toPercent(ratio)).toBe(expected);
});
