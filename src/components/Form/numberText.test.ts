import { cutDecimals, numberText, readDigits, readNumber } from './numberText';

test.each([
  { text: 'abc', expected: null },
  { text: '.5', expected: null },
  { text: '', expected: null },
  { text: '12abc', expected: 12 },
  { text: '1万2', expected: 12 },
  { text: '1000.05', expected: 1000.05 },
])('"$text" reads as $expected', ({ text, expected }) => {
  expect(readNumber(text)).toBe(expected);
});

test.each([
  { text: '1a2', expected: 12 },
  { text: 'abc', expected: 0 },
  { text: '', expected: null },
])('the digits of "$text" are $expected', ({ text, expected }) => {
  expect(readDigits(text)).toBe(expected);
});

test.each([
  { text: '12.345', places: 2, expected: '12.34' },
  { text: '12.', places: 2, expected: '12.' },
  { text: '1234', places: 2, expected: '1234' },
  { text: '12.3', places: 0, expected: '12' },
])('"$text" with $places places is "$expected"', ({ text, places, expected }) => {
  expect(cutDecimals(text, places)).toBe(expected);
});

/** Types key by key into a field that keeps numbers only, and reads what it shows. */
function type(keys: string, isDecimal: boolean): string {
  let shown = '';
  for (const key of keys) {
    const text = shown + key;
    shown = numberText(readNumber(text) ?? '', text, isDecimal);
  }
  return shown;
}

test.each(['1.05', '1000.05', '0.05', '12.', '1.50'])('%s can be typed key by key', (keys) => {
  expect(type(keys, true)).toBe(keys);
});

test('a field for whole numbers takes no point', () => {
  expect(type('12.', false)).toBe('12');
});

test('a number from elsewhere takes the place of the typed text', () => {
  expect(numberText(3, '2.50', true)).toBe('3');
  expect(numberText('', '0', true)).toBe('');
});
