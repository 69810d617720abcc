import { drawGarment, garmentPicture, garments, type Garment } from './garments';
import { idCard, licence } from './papers';
import { portrait } from './portraits';

/**
 * Every picture of the sample data is drawn when it is asked for: "dress-12.svg" is a style's
 * photograph, "portrait-3.svg" a colleague, "banner-2.svg" the head of a notice. Records name them by
 * `/pictures/...`; replies carry the whole address. A small copy is asked for as in a real storage, for instance by
 * "image/resize,m_fill,w_64,h_64".
 */
export function drawPicture(name: string, process?: string | null): string | undefined {
  const [, width, height] = /^image\/resize,m_fill,w_(\d+),h_(\d+)$/.exec(process ?? '') ?? [];
  if (!width) return draw(name);
  const size = ` width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice"`;
  return draw(name)?.replace(/ width="\d+" height="\d+"/, size);
}

function draw(name: string): string | undefined {
  const [, kind, number] = /^([a-z]+)-(\d{1,6})\.svg$/.exec(name) ?? [];
  const n = Number(number);
  if (kind === 'portrait') return portrait(n);
  if (kind === 'banner') return banner(n);
  if (kind === 'licence') return licence(n);
  if (kind === 'idcard') return idCard(n);
  return isGarment(kind) ? garmentPicture(kind, n) : undefined;
}

const isGarment = (kind: string): kind is Garment => Object.hasOwn(garments, kind);

const moods = [
  ['#e9eef7', '#c3d3ea'],
  ['#f7ece4', '#eacdb8'],
  ['#e8f1ea', '#bfd8c7'],
  ['#f0ebf6', '#cfc2e4'],
];

/** Three pieces of a collection side by side. */
function banner(n: number): string {
  const [light, deep] = moods[n % moods.length];
  const kinds = Object.keys(garments) as Garment[];
  const pieces = [0, 1, 2].map((i) => {
    const piece = drawGarment(kinds[(n * 3 + i * 4) % kinds.length], (n * 5 + i * 3) % 84);
    return `<svg x="${70 + i * 200}" y="24" width="180" height="250" viewBox="0 0 400 400">${piece}</svg>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 288" width="1440" height="576"><defs><linearGradient id="mood" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs><path d="M0 0H720V288H0Z" fill="url(#mood)"/><circle cx="640" cy="40" r="150" fill="#fff" opacity=".25"/>${pieces.join('')}</svg>`;
}
