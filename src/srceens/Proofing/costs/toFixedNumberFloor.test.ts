import { toFixedNumberFloor } from './toFixedNumberFloor';

test.each([
  [12.345, '12.34'],
  [12.999, '12.99'],
  [12, '12.00'],
  ['12.3', '12.30'],
  // Times 100, both are a little less than a whole number.
  [0.29, '0.29'],
  [1.15, '1.15'],
  // Away from zero.
  [-1.234, '-1.24'],
  [-0.001, '-0.01'],
  [1234567.899, '1234567.89'],
  ['-', '0.00'],
  ['', '0.00'],
  [null, '0.00'],
  [undefined, '0.00'],
])('%p is %s', (value, expected) => {
  expect(toFixedNumberFloor(value)).toBe(expected);
});
