import { attachmentBody, previewText, textBody } from './messageBody';

const span = (id: string, text: string) => `<span class="mention" data-id="${id}">${text}</span>`;

test.each([
  { text: ' 明天见 ', mentioned: [], body: '明天见' },
  { text: '1 < 2 & "3"', mentioned: [], body: '1 &lt; 2 &amp; &quot;3&quot;' },
  {
    text: '@Li @Lily ',
    mentioned: ['Li', 'Lily'],
    body: `${span('0', '@Li')} ${span('1', '@Lily')}`,
  },
  {
    text: '@Li 请 @Li 看',
    mentioned: ['Li'],
    body: `${span('0', '@Li')} 请 ${span('0', '@Li')} 看`,
  },
  // Two people of one name: the later one has it.
  { text: '@Li @Li', mentioned: ['Li', 'Li'], body: `${span('1', '@Li')} ${span('1', '@Li')}` },
  // Names are neither markup nor patterns.
  { text: '@A&B(厂) @a', mentioned: ['A&B(厂)'], body: `${span('0', '@A&amp;B(厂)')} @a` },
  { text: '@$& <b>', mentioned: ['$&'], body: `${span('0', '@$&amp;')} &lt;b&gt;` },
])('$text', ({ text, mentioned, body }) => {
  const people = mentioned.map((name, index) => ({ id: String(index), name }));
  expect(textBody(text, people)).toBe(body);
  expect(previewText(body)).toBe(text.trim());
});

test('the name of a file stays a name', () => {
  const url = 'https://files.example/1?a=1&b=2';
  const filename = '"><script>';
  const name = '&quot;&gt;&lt;script&gt;';
  const files = ['image', 'video', 'text/csv'].map((type) => ({ url, filename, type }));
  expect(attachmentBody(files)).toBe(
    `<p><img src="https://files.example/1?a=1&amp;b=2" alt="${name}" />` +
      '<video src="https://files.example/1?a=1&amp;b=2" controls="controls" />' +
      `<a href="https://files.example/1?a=1&amp;b=2" target="_blank">${name}</a></p>`,
  );
  expect(previewText(attachmentBody(files.slice(0, 1)))).toBe('[图片]');
});

test.each([
  ['<p>好的&nbsp;<b>明天</b></p>', '好的 明天'],
  // What was typed as a tag or as a reference is text.
  ['&lt;img&gt; &amp;lt;', '<img> &lt;'],
  [null, ''],
  [`<p style="${'a'.repeat(5e6)}">一`, ''],
  [`一${'<'.repeat(5e6)}`, '一'],
])('preview of %p', (body, text) => {
  expect(previewText(body)).toBe(text);
});
