import { toFixedNumber, toFixedNumberConvertText, toPercent } from './amount';

test.each([
  [null, '0.00'],
  ['', '0.00'],
  [NaN, '0.00'],
  [3.1, '3.10'],
  ['12.345', '12.35'],
  [1.005, '1.01'],
  [-1.005, '-1.01'],
  [8.325, '8.33'],
  [-0.001, '0.00'],
  [1e-7, '0.00'],
  [90071992547409.91, '90071992547409.91'],
])('%p with two decimals is %s', (value, text) => {
  expect(toFixedNumber(value)).toBe(text);
});

test('other numbers of decimals', () => {
  expect([toFixedNumber(2.5, 0), toFixedNumber(1.23456, 4)]).toEqual(['3', '1.2346']);
});

test.each([
  [9999.5, '9999.50'],
  [10000, '1.00万'],
  ['123450', '12.35万'],
  [-10000, '-10000.00'],
  [undefined, '0.00'],
])('%p on a card is %s', (value, text) => {
  expect(toFixedNumberConvertText(value)).toBe(text);
});

test.each([
  [0.05, 5],
  [0.07, 7],
  [0.285, 28.5],
  ['0.29', 29],
  [-0.03, -3],
  [1e-7, 1e-5],
  [0, 0],
  ['', ''],
  ['约3%', '约3%'],
  [null, null],
])('%p in percent is %p', (ratio, expected) => {
  expect(toPercent(ratio)).toBe(expected);
});
