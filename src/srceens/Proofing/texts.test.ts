import { colorAndSize } from './texts';

test.each([
  [{ sizeCode: 'M', colorName: '黑色', sizeName: 'M', shapeName: '170/92A' }, '[M]黑色/M170/92A'],
  [{ sizeCode: 'M', colorName: '黑色', sizeName: 'M', shapeName: '' }, '[M]黑色/M'],
  [{ colorName: '黑色', sizeName: 'M', shapeName: null }, '黑色/M'],
  [{ sizeCode: 'M', sizeName: 'M' }, '[M]M'],
  [{}, '-'],
])('%j: %s', (sku, text) => {
  expect(colorAndSize(sku)).toBe(text);
});
