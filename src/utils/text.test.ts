import { codeAndName, formatCardNumber, getType, transformMessageTitle } from './text';

test.each([
  ['A1', '红色', '[A1]红色'],
  ['A1', '', '-'],
  ['', '红色', '红色'],
  [null, undefined, '-'],
])('code %p and name %p: %s', (code, name, text) => {
  expect(codeAndName(code, name)).toBe(text);
});

test.each([
  ['6222-0213-8888-99', '6222 0213 8888 99'],
  ['62220213', '6222 0213'],
  [null, ''],
])('card number %p: "%s"', (text, grouped) => {
  expect(formatCardNumber(text)).toBe(grouped);
});

test.each([
  [' <p>看<b>这张</b><img src="a.png" alt="x"></p>\n', '看这张[图片]'],
  ['1 &lt; 2', '1 &lt; 2'],
  [undefined, ''],
])('message %p: %s', (html, title) => {
  expect(transformMessageTitle(html)).toBe(title);
});

test('types that typeof confuses', () => {
  expect([[], null, {}, 'a', 1].map(getType)).toEqual([
    'array',
    'null',
    'object',
    'string',
    'number',
  ]);
});
