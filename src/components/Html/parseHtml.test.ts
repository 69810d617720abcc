import { parseHtml } from './parseHtml';
import type { Block } from './types';

/** The blocks in short: texts as they stand, the rest as "type:address". */
function show(blocks: readonly Block[]): string[] {
  return blocks.flatMap((block) => {
    if (block.type === 'paragraph')
      return `${block.marker ?? ''}${block.runs.map(({ text }) => text).join('')}`;
    if (block.type === 'table')
      return block.rows.map((row) => row.map((cell) => show(cell.blocks).join('/')).join('|'));
    return block.type === 'line' ? '---' : `${block.type}:${block.src}`;
  });
}

test.each([
  ['你好 <b>world</b>', ['你好 world']],
  ['<p>一</p>\n  <p> 二  <span> 三</span></p>', ['一', '二 三']],
  ['一<br>二<br/><br>三<br>', ['一\n二\n\n三']],
  ['<p>一</p><p><br></p><p>&nbsp;</p><p></p><p>二</p>', ['一', ' ', '\u00A0', '二']],
  ['1 &lt; 2 &amp;&amp; &quot;3&quot; &ldquo;4&rdquo; &#39;5&#39;', ['1 < 2 && "3" “4” \'5\'']],
  ['&lt;script&gt;alert(1)&lt;/script&gt;', ['<script>alert(1)</script>']],
  ['<ol><li>一</li><li><p>二</p><ul><li>三</ul></ol>四', ['1.一', '2.二', '•三', '四']],
  ['<pre>a\n  b</pre>', ['a\n  b']],
  [
    '前<span><img src="https://a.cn/1.png"></span>后<hr>',
    ['前', 'picture:https://a.cn/1.png', '后', '---'],
  ],
  ['<video controls><source src="//a.cn/1.mp4">旧</video>', ['video:https://a.cn/1.mp4']],
  ['<table><tr><th>一<th>二<tr><td>三<td><p>四<p>五</table>六', ['一|二', '三|四/五', '六']],
  ['<table><tr><td>一<table><tr><td>二</td></tr></table>三</td><td>四', ['一/二/三|四']],
])('reads %j', (html, expected) => {
  expect(show(parseHtml(html))).toEqual(expected);
});

test('breaks the lines of a typed text', () => {
  expect(show(parseHtml('一\n二  三\n\n四', { keepsLines: true }))).toEqual(['一\n二 三\n\n四']);
  const pages = parseHtml('<p>一</p>\n<p>二</p>\n', { keepsLines: true });
  expect(show(pages)).toEqual(['一', '二']);
});

test('draws texts as their writer wants them', () => {
  const [paragraph] = parseHtml(
    '<p style="text-align:center">a<b style="color:#F00; font-size:12pt">b<i>c</i></b><span class="x mention" data-id="1">@王</span></p>',
  );
  const red = { fontWeight: 'bold', color: '#f00', fontSize: 16 };
  expect(paragraph).toMatchObject({
    align: 'center',
    runs: [
      { text: 'a', style: {} },
      { text: 'b', style: red },
      { text: 'c', style: { ...red, fontStyle: 'italic' } },
      { text: '@王', style: { color: '#0058FF' } },
    ],
  });
});

const address = 'javascript:alert(1)';

/** What must be left of each is what a reader may see. */
test.each([
  ['<script>alert(1)</script>文', ['文']],
  ['<scr<script>ipt>alert(1)</script>文', ['ipt>alert(1)文']],
  ['<svg><script>alert(1)</script><text>x</text></svg>文', ['文']],
  ['<style>*{display:none}</style><noscript><img src="https://a.cn/1.png"></noscript>文', ['文']],
  ['<iframe src="https://a.cn"></iframe><iframe srcdoc="<script>alert(1)</script>"></iframe>', []],
  ['<object data="https://a.cn"><embed src="https://a.cn"></object>文', ['文']],
  [`<img src="${address}"><img src="data:image/svg+xml,<svg onload=alert(1)>">文`, ['文']],
  ['<img src=x onerror=alert(1)><video src="blob:https://a.cn/1"></video>文', ['文']],
  ['<form action="https://a.cn"><input value="x"><button>好</button></form>', ['好']],
  ['<img src="https://a.cn/1.png" onload="alert(1)"', []],
  ['<p>一<b>二</p></div></span><!-- <img src="https://a.cn"> -->三<b', ['一二', '三']],
])('leaves out what could run: %j', (html, expected) => {
  expect(show(parseHtml(html))).toEqual(expected);
});

test.each([
  [address, undefined],
  [' JaVaScRiPt:alert(1)', undefined],
  ['java&#10;script&colon;alert(1)', undefined],
  ['data:text/html,<script>alert(1)</script>', undefined],
  ['vbscript:x', undefined],
  ['intent://a.cn#Intent;end', undefined],
  ['/setting', undefined],
  ['https://a.cn/?a=1&amp;b=2', 'https://a.cn/?a=1&b=2'],
  ['//a.cn/1.pdf', 'https://a.cn/1.pdf'],
  ['tel:+8613800000000', 'tel:+8613800000000'],
])('links to %j: %j', (href, expected) => {
  expect(parseHtml(`<a href="${href}" onclick="alert(1)">文</a>`)).toMatchObject([
    { runs: [{ text: '文', href: expected }] },
  ]);
});

test('a style can neither hide, move nor cover anything, nor load a picture', () => {
  const [paragraph] = parseHtml(
    '<div style="position:fixed;top:0;z-index:9;width:100vw;height:100vh;opacity:0;background:url(https://a.cn/1.png);color:transparent;font-size:9999px;transform:scale(9)">文</div>',
  );
  expect(paragraph).toMatchObject({ runs: [{ text: '文', style: { fontSize: 32 } }] });
  expect(Object.keys((paragraph as { runs: { style: object }[] }).runs[0]!.style)).toEqual([
    'fontSize',
  ]);
});

const data = `data:image/png;base64,${'A'.repeat(200_000)}`;

test.each([
  { name: 'many elements', html: '<p>一</p>'.repeat(10_000), last: '…' },
  { name: 'deep elements', html: `${'<div>'.repeat(100_000)}一`, last: '…' },
  { name: 'a long text', html: '一二 '.repeat(2_000_000), last: '…' },
  { name: 'half a tag', html: `一${'<a b="'.repeat(1_000_000)}`, last: '一' },
  { name: 'a picture written out before the text', html: `<img src="${data}">一`, last: '一' },
])('of $name it draws as much as a phone can', ({ html, last }) => {
  const texts = show(parseHtml(html));
  expect(texts.length).toBeLessThan(2000);
  expect(texts.join('').length).toBeLessThan(110_000);
  expect(texts.at(-1)!.endsWith(last)).toBe(true);
});
