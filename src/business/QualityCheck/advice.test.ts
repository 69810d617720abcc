import { readAdvice, writeAdvice } from './advice';

const paragraph = (...texts: string[]) => ({
  type: 'paragraph',
  children: texts.map((text) => ({ text, bold: true })),
});

const two = JSON.stringify([paragraph('领口', '起皱'), paragraph('重新整烫')]);

test.each([
  { stored: two, text: '领口起皱\n重新整烫' },
  { stored: '线头\n未剪', text: '线头\n未剪' },
  { stored: '"线头"', text: '线头' },
  { stored: '[]', text: '' },
  { stored: null, text: '' },
])('$stored is shown as $text and stays as it is', ({ stored, text }) => {
  expect(readAdvice(stored)).toBe(text);
  expect(writeAdvice(text, stored)).toBe(stored);
});

test.each([
  { text: '领口起皱', stored: two },
  { text: '', stored: two },
  { text: '', stored: undefined },
  { text: '一\n二', stored: null },
])('$text in place of $stored becomes one paragraph', ({ text, stored }) => {
  const saved = writeAdvice(text, stored);
  expect(JSON.parse(saved!)).toEqual([{ type: 'paragraph', children: [{ text }] }]);
  expect(readAdvice(saved)).toBe(text);
});
