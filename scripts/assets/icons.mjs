// Draws both icon fonts, and the tables that tell the app which character is which icon.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { Readable } from 'node:stream';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import svg2ttf from 'svg2ttf';

import { outlineOf, scale } from './glyph.mjs';

const root = new URL('../../', import.meta.url);
const size = 24 * scale;

const fonts = {
  iconfont: { file: 'assets/icon/iconfont.ttf', table: 'commonIconGlyphs.json' },
  iconfont2: { file: 'assets/webIcon/iconfont.ttf', table: 'webIconGlyphs.json' },
};

const icons = readFileSync(new URL('icons.csv', import.meta.url), 'utf8')
  .trim()
  .split('\n')
  .slice(1)
  .map((line) => {
    const [font, code, name, , picture] = line.split(',');
    return { font, code: parseInt(code, 16), name, picture };
  });

async function svgFont(fontName, glyphs) {
  const stream = new SVGIcons2SVGFontStream({
    fontName,
    fontHeight: size,
    // The middle of an icon stands at half the height of a capital letter.
    descent: 0.14 * size,
    round: 1,
    log: () => {},
  });
  let font = '';
  stream.on('data', (chunk) => (font += chunk));
  for (const { code, name, picture } of glyphs) {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}"><path d="${outlineOf(picture)}"/></svg>`;
    const glyph = Readable.from([svg]);
    glyph.metadata = { name, unicode: [String.fromCodePoint(code)] };
    stream.write(glyph);
  }
  stream.end();
  await new Promise((done) => stream.on('end', done));
  return font;
}

const licence = readFileSync(new URL('node_modules/@tabler/icons/LICENSE', import.meta.url));

for (const [fontName, { file, table }] of Object.entries(fonts)) {
  const glyphs = icons.filter(({ font }) => font === fontName);
  const ttf = svg2ttf(await svgFont(fontName, glyphs), { ts: 0 }); // ts: the same bytes each time
  mkdirSync(new URL('.', new URL(file, root)), { recursive: true });
  writeFileSync(new URL(file, root), ttf.buffer);
  writeFileSync(new URL('LICENSE', new URL(file, root)), licence);
  const codes = Object.fromEntries(glyphs.map(({ name, code }) => [name, code]));
  writeFileSync(
    new URL(`src/components/Icon/${table}`, root),
    `${JSON.stringify(codes, null, 2)}\n`,
  );
}
