import { bareNumber } from './bareNumber';

test.each([
  { text: '138 0000 0001', number: '13800000001' },
  { text: '+86 138 0000 0001', number: '13800000001' },
  { text: '\u202D138-0000-0001\u202C', number: '13800000001' },
  { text: '138 0000', number: '138 0000' },
  { text: '+852 5123 4567', number: '+852 5123 4567' },
  { text: '1380000000a', number: '1380000000a' },
])('"$text" is kept as "$number"', ({ text, number }) => {
  expect(bareNumber(text, '86')).toBe(number);
});
