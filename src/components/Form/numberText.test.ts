import { isErased, numberText, readDigits, readNumber } from './numberText';

test.each([
  { text: 'abc', expected: '' },
  { text: '', expected: '' },
  { text: '-5', expected: '' },
  { text: '12abc', expected: '12' },
  { text: '1件2', expected: '12' },
  { text: '1.50万', expected: '' },
  { text: '2亿元', expected: '' },
  { text: '1000.05', expected: '1000.05' },
  { text: '.', expected: '0.' },
  { text: '.5', expected: '0.5' },
  { text: '05', expected: '5' },
  { text: '1.2.3', expected: '1.2' },
  { text: ' ￥ 1,234,567.50 元', expected: '1234567.50' },
  { text: '¥1，234', expected: '1234' },
  { text: '１２．５', expected: '12.5' },
  { text: '12。5', expected: '12.5' },
  // Typed after a number or meant as a point, a comma parts no thousands.
  { text: '12,', expected: '' },
  { text: '1,5', expected: '' },
  { text: '1,234,5', expected: '' },
])('"$text" reads as "$expected"', ({ text, expected }) => {
  expect(readNumber(text)).toBe(expected);
});

test.each([
  { text: '1a2', expected: '12' },
  { text: '１２', expected: '12' },
  { text: 'abc', expected: '' },
  { text: '', expected: '' },
])('the digits of "$text" are "$expected"', ({ text, expected }) => {
  expect(readDigits(text)).toBe(expected);
});

test.each([
  { text: '12.345', places: 2, expected: '12.34' },
  { text: '１２．３４５', places: 2, expected: '12.34' },
  { text: '12.', places: 2, expected: '12.' },
  { text: '1234', places: 2, expected: '1234' },
  { text: '12.3', places: 0, expected: '12' },
  { text: '.', places: 0, expected: '' },
])('"$text" with $places places is "$expected"', ({ text, places, expected }) => {
  expect(readNumber(text, places)).toBe(expected);
});

/** Types key by key into a field that keeps numbers only, and reads what it shows. */
function type(keys: string, places?: number): string {
  let shown = '';
  for (const key of keys) {
    const typed = shown + key;
    const text = readNumber(typed, places);
    if (text || isErased(typed, shown)) shown = numberText(Number(text), typed, places);
  }
  return shown;
}

// What an input method composes stays as it is: replaced meanwhile, it would be there twice.
test.each(['1.05', '1000.05', '0.05', '12.', '1.50', '１２．５', '12。5'])(
  '%s can be typed key by key',
  (keys) => {
    expect(type(keys)).toBe(keys);
  },
);

test.each([
  { keys: '12.', places: 0, shown: '12' },
  { keys: '12.055', places: 2, shown: '12.05' },
  { keys: '.5', places: 2, shown: '0.5' },
  { keys: '1,234a', places: 2, shown: '1234' },
])('typing $keys with $places places shows $shown', ({ keys, places, shown }) => {
  expect(type(keys, places)).toBe(shown);
});

test('a number from elsewhere takes the place of the typed text', () => {
  expect(numberText(3, '2.50')).toBe('3');
  expect(numberText('', '0')).toBe('');
});

test('deleting may leave no number, but nothing else takes one away', () => {
  expect(isErased('', '12')).toBe(true);
  expect(isErased('-5', '-50')).toBe(true);
  expect(isErased('abc', '12')).toBe(false);
});
