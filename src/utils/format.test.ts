import { formatFixNum } from './format';

test.each([
  { value: 12.5, digits: 4, expected: 12.5 },
  { value: '12.34567', digits: 4, expected: 12.3457 },
  { value: 1.005, digits: 2, expected: 1 },
  { value: -2.5, digits: 0, expected: -3 },
  { value: 0.00001, digits: 4, expected: 0 },
  { value: 'abc', digits: 2, expected: 0 },
  { value: '', digits: 4, expected: '' },
  { value: null, digits: 4, expected: null },
  { value: 5, digits: 101, expected: null },
])('$value with $digits decimals is $expected', ({ value, digits, expected }) => {
  expect(formatFixNum(value, digits)).toBe(expected);
});
