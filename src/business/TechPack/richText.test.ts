import type { RichTextParagraph } from '@/components/RichText/types';

import { hasText, readRichText } from './richText';

const paragraph = (text: string): RichTextParagraph => ({
  type: 'paragraph',
  children: [{ text }],
});

test.each([
  { stored: JSON.stringify([paragraph('平车拼缝')]), expected: [paragraph('平车拼缝')] },
  {
    stored: JSON.stringify({ id: '3', desc: [paragraph('压线0.1')] }),
    expected: [paragraph('压线0.1')],
  },
  { stored: '{"id":"3"}', expected: [] },
  { stored: '[]', expected: [] },
  { stored: null, expected: [] },
  { stored: '领口包边\n袖口双针', expected: [paragraph('领口包边'), paragraph('袖口双针')] },
  { stored: '"领口包边"', expected: [paragraph('领口包边')] },
  { stored: '120', expected: [paragraph('120')] },
  { stored: '[{"text":"无段落"', expected: [paragraph('[{"text":"无段落"')] },
  { stored: '[{"children":[{"url":"x"}]}]', expected: [paragraph('[{"children":[{"url":"x"}]}]')] },
])('$stored', ({ stored, expected }) => {
  expect(readRichText(stored)).toEqual(expected);
});

test.each([
  { desc: [], expected: false },
  { desc: [paragraph(''), paragraph(' ')], expected: false },
  { desc: [paragraph(''), paragraph('后面有字')], expected: true },
  { desc: [{ type: 'paragraph' as const }], expected: false },
  { desc: [paragraph('1/')], expected: true },
])('has text: $expected', ({ desc, expected }) => {
  expect(hasText(desc)).toBe(expected);
});
