// Turns the name of a picture into one filled outline, as a font needs it.
//
//   truck              Tabler's outline icon
//   filled/truck       Tabler's filled icon
//   own/shelf          our own drawing, glyphs/shelf.svg
//   truck+check        any of them with a small mark in the corner (marks.mjs)
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import paper from 'paper/dist/paper-core.js';

import { marks } from './marks.mjs';

const require = createRequire(import.meta.url);
const PathKit = await require('pathkit-wasm/bin/pathkit.js')({
  wasmBinary: readFileSync(require.resolve('pathkit-wasm/bin/pathkit.wasm')),
});

/** Units of the font for one unit of a drawing, which is 24 by 24. */
export const scale = 50;

/** The width of every line, in units of a drawing. */
const weight = 1.8;
/** The free space around a mark. */
const gap = 1.3;

paper.setup([24, 24]);

function fileOf(picture) {
  const [folder, name] = picture.includes('/') ? picture.split('/') : ['outline', picture];
  return folder === 'own'
    ? new URL(`glyphs/${name}.svg`, import.meta.url)
    : require.resolve(`@tabler/icons/${folder}/${name}.svg`);
}

const attribute = (tag, name) => new RegExp(`\\s${name}="([^"]*)"`).exec(tag)?.[1];

/** The lines and the areas of a drawing. What is white is cut out of the rest. */
function read(picture) {
  const svg = readFileSync(fileOf(picture), 'utf8');
  const root = /<svg[^>]*>/.exec(svg)[0];
  const parts = { lines: [], areas: [], holes: [] };
  for (const [tag] of svg.matchAll(/<path[^>]*>/g)) {
    const value = (name) => attribute(tag, name) ?? attribute(root, name) ?? 'none';
    const d = attribute(tag, 'd');
    const line = { d, width: attribute(tag, 'stroke-width') ?? weight };
    if (value('stroke') === '#fff') parts.holes.push(stroked(line.d, line.width));
    else if (value('stroke') !== 'none') parts.lines.push(line);
    if (value('fill') === '#fff') parts.holes.push(pathOf(d));
    else if (value('fill') !== 'none') parts.areas.push(pathOf(d));
  }
  return parts;
}

const pathOf = (d) => PathKit.FromSVGString(d).transform(scale, 0, 0, 0, scale, 0, 0, 0, 1);

const stroked = (d, width) =>
  pathOf(d).stroke({
    width: width * scale,
    cap: PathKit.StrokeCap.ROUND,
    join: PathKit.StrokeJoin.ROUND,
  });

/** PathKit's own toSVGString writes every round end as dozens of tiny curves; one is enough. */
function dataOf(path) {
  let x, y;
  const write = ([verb, ...points]) => {
    if (verb === PathKit.CLOSE_VERB) return 'Z';
    if (verb === PathKit.CONIC_VERB) {
      const [cornerX, cornerY, endX, endY, conicWeight] = points;
      const pull = (4 * conicWeight) / (3 * (1 + conicWeight));
      const towardsCorner = (fromX, fromY) => [
        fromX + (cornerX - fromX) * pull,
        fromY + (cornerY - fromY) * pull,
      ];
      points = [...towardsCorner(x, y), ...towardsCorner(endX, endY), endX, endY];
    }
    [x, y] = points.slice(-2);
    const letter = verb === PathKit.MOVE_VERB ? 'M' : { 2: 'L', 4: 'Q', 6: 'C' }[points.length];
    return letter + points.join(' ');
  };
  return path.toCmds().map(write).join('');
}

function union(paths) {
  const whole = PathKit.NewPath();
  for (const path of paths) whole.op(path, PathKit.PathOp.UNION);
  return whole;
}

/** The parts of a line outside a mark's place. They are cut before the line gets its width, so they end round. */
function cutLine({ d, width }, place) {
  const parts = new paper.CompoundPath(d).children.slice().flatMap((child) => {
    const rest = child.subtract(place, { trace: false, insert: false });
    return (rest.children ?? [rest]).filter((part) => part.length > 0.8 || child.length < 0.8);
  });
  return parts.map((part) => ({ d: part.pathData, width }));
}

/** What a picture is made of, with room for the mark and the mark itself. */
function withMark({ lines, areas, holes }, mark) {
  const around = (distance) => union([stroked(mark, weight + 2 * distance), pathOf(mark)]);
  const place = new paper.CompoundPath(dataOf(around(gap + weight / 2)));
  place.scale(1 / scale, [0, 0]);
  return {
    lines: [...lines.flatMap((line) => cutLine(line, place)), { d: mark, width: weight }],
    areas: areas.map((area) => area.op(around(gap), PathKit.PathOp.DIFFERENCE)),
    holes,
  };
}

/** Path data of a picture in the units of the font, y downwards. */
export function outlineOf(picture) {
  const [base, mark] = picture.split('+');
  if (mark && !marks[mark]) throw new Error(`no mark "${mark}"`);
  const { lines, areas, holes } = mark ? withMark(read(base), marks[mark]) : read(base);
  const shapes = union([...lines.map(({ d, width }) => stroked(d, width)), ...areas]);
  const whole = shapes.op(union(holes), PathKit.PathOp.DIFFERENCE);

  // A font tells holes by their direction, PathKit does not.
  const outline = new paper.CompoundPath({ pathData: dataOf(whole), fillRule: 'evenodd' });
  outline.reorient(false, true);
  return outline.pathData;
}
