/**
 * The sample platform's product photographs: drawn garments in a soft studio light. A number picks
 * colour, pattern and backdrop, so every style keeps its look from run to run.
 */
const colours = [
  { cloth: '#f3ead9', wall: '#d9cfc4' },
  { cloth: '#8fa9c4', wall: '#e3e8ee' },
  { cloth: '#b4793f', wall: '#eee4d8' },
  { cloth: '#94a88b', wall: '#e6eae0' },
  { cloth: '#2f4265', wall: '#dfe4ec' },
  { cloth: '#cf9a96', wall: '#f2e6e3' },
  { cloth: '#55585f', wall: '#e4e4e6' },
  { cloth: '#d9a441', wall: '#f1ebdc' },
  { cloth: '#83303d', wall: '#eee1e1' },
  { cloth: '#b4d3e8', wall: '#e9e6e0' },
  { cloth: '#6d7048', wall: '#e8e8dc' },
  { cloth: '#b5a4cc', wall: '#ebe7f1' },
];

const patterns = ['', '', '条纹', '', '格纹', '', '波点'];

type Ink = ReturnType<typeof inkFor>;

/** As attributes: phones' SVG readers know little of style sheets. */
function inkFor(cloth: string) {
  const line = (colour: string, width: number) =>
    `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"`;
  return {
    edge: `stroke="${mix(cloth, '#000000', 0.2)}" stroke-width="1.2" stroke-linejoin="round"`,
    seam: line(mix(cloth, '#000000', 0.26), 1.4),
    button: line(mix(cloth, '#000000', 0.5), 7),
    cord: line(mix(cloth, '#ffffff', 0.6), 4),
    light: `fill="${mix(cloth, '#ffffff', 0.14)}"`,
    dark: `fill="${mix(cloth, '#000000', 0.22)}"`,
  };
}

/**
 * The right half of each garment, which is mirrored: what lies behind (the inside of a neck), the
 * parts of cloth from back to front, and seams. Halves reach over the middle, or a gap would show.
 */
export const garments = {
  tshirt: {
    bottom: 340,
    zoom: 1.12,
    behind: 'M197 72H236C231 92 216 102 197 102Z',
    sleeve: 'M276 86C304 96 320 116 344 172L302 194C294 176 286 164 280 158Z',
    parts: [
      'M197 102C217 102 231 92 236 70L282 88C288 120 287 148 288 176L292 332C262 338 230 340 197 340Z',
    ],
    seams: 'M197 109C220 109 236 98 242 73M291 324C262 330 230 332 197 332M340 165L299 186',
    middle: () => '',
  },
  shirt: {
    bottom: 346,
    zoom: 1.1,
    behind: 'M197 62H228C226 84 214 96 197 104Z',
    sleeve: 'M272 86C302 96 316 118 326 160L350 292L314 302L280 170Z',
    parts: [
      'M197 104C210 96 222 84 228 66L278 88C288 122 286 150 287 178L291 330C270 352 226 346 197 336Z',
      'M228 60C240 64 246 72 248 80L222 112L197 104C212 92 224 80 228 60Z',
    ],
    seams: 'M347 276L311 286M230 154H268V196L249 204L230 196ZM230 164H268',
    middle: ({ button, light }: Ink) =>
      `<path d="M192 104H208V340H192Z" ${light}/><path d="M200 128v.1M200 166v.1M200 204v.1M200 242v.1M200 280v.1M200 316v.1" ${button}/>`,
  },
  sweater: {
    bottom: 352,
    zoom: 1.08,
    behind: 'M197 70H234C230 88 216 96 197 96Z',
    sleeve: 'M272 84C306 96 322 124 332 168L352 298L312 306L278 168Z',
    parts: [
      'M197 96C217 96 230 88 234 68L278 86C290 118 288 150 290 178L294 320C262 328 230 330 197 330Z',
      'M197 96C217 96 230 88 234 68L246 72C241 98 222 110 197 110Z',
      'M294 318V340C262 348 230 350 197 350V330C230 330 262 328 294 318Z',
      'M352 296L355 316L315 324L312 304Z',
    ],
    seams:
      'M218 130C214 180 216 260 216 322M240 130C236 180 240 260 240 320M262 132C260 180 264 260 266 318',
    middle: () => '',
  },
  hoodie: {
    bottom: 352,
    zoom: 1.04,
    behind: 'M197 56H232C238 84 222 104 197 112Z',
    sleeve: 'M272 92C306 102 322 130 332 172L350 300L312 308L278 174Z',
    parts: [
      'M197 112C220 106 236 92 240 78L278 92C290 124 288 152 290 182L294 326C262 334 230 336 197 336Z',
      'M197 44C236 42 256 60 252 88C246 108 222 122 197 126V112C220 104 232 88 226 70C222 62 212 60 197 60Z',
      'M197 238H246L268 304H197Z',
      'M294 324V342C262 350 230 352 197 352V336C230 336 262 334 294 324Z',
    ],
    seams: 'M216 120L214 170M348 286L309 294',
    middle: () => '',
  },
  jacket: {
    bottom: 340,
    zoom: 1.12,
    behind: 'M197 64H232L200 154H197Z',
    sleeve: 'M272 88C306 98 324 126 332 170L350 296L310 306L278 176Z',
    parts: [
      'M197 340V150L232 70L278 88C290 122 288 152 290 182L294 324C262 336 230 340 197 340Z',
      'M230 62C242 66 250 74 252 84L236 116L250 122L197 196V148Z',
    ],
    seams: 'M236 236H276V246H236ZM222 200L224 336M347 280L307 290',
    middle: ({ button, seam }: Ink) =>
      `<path d="M200 196V340" ${seam}/><path d="M210 212v.1M210 250v.1M210 288v.1" ${button}/>`,
  },
  coat: {
    bottom: 376,
    zoom: 1.06,
    behind: 'M197 48H228L200 136H197Z',
    sleeve: 'M262 68C292 78 306 102 314 142L330 270L294 278L268 158Z',
    parts: [
      'M197 372V132L228 52L268 68C280 100 276 136 278 164L300 366C264 374 230 376 197 372Z',
      'M226 44C240 48 246 56 248 66L234 96L246 102L197 176V128Z',
    ],
    seams: 'M230 222L272 226L273 238L231 234ZM327 252L291 260M206 184V372',
    middle: ({ button }: Ink) =>
      `<path d="M186 190v.1M216 190v.1M186 226v.1M216 226v.1M186 262v.1M216 262v.1" ${button}/>`,
  },
  dress: {
    bottom: 374,
    zoom: 1.08,
    behind: 'M197 62H226C222 84 212 94 197 98Z',
    sleeve: 'M256 74C278 80 292 96 306 134L272 150C268 138 262 128 256 122Z',
    parts: [
      'M197 98C212 94 224 82 228 60L262 74C268 104 256 132 248 164V180H197Z',
      'M197 176H248C262 230 290 300 306 356C270 372 232 374 197 372Z',
    ],
    seams: 'M216 184C218 240 224 310 230 368M236 184C246 240 262 300 272 362',
    middle: ({ dark }: Ink) => `<path d="M151 170H249V184H151Z" ${dark}/>`,
  },
  skirt: {
    bottom: 352,
    zoom: 1.16,
    behind: '',
    sleeve: '',
    parts: [
      'M197 100H254C268 170 300 260 312 334C272 350 234 352 197 350Z',
      'M197 82H252V102H197Z',
    ],
    seams:
      'M212 104C214 180 218 280 222 348M230 104C238 180 252 270 260 344M246 104C260 180 284 260 296 338',
    middle: () => '',
  },
  trousers: {
    bottom: 364,
    zoom: 1.06,
    behind: '',
    sleeve: '',
    parts: [
      'M197 66H256C270 130 272 240 278 364H226C222 290 214 210 197 152Z',
      'M197 48H254L256 68H197Z',
    ],
    seams: 'M256 78C250 96 242 104 232 108M246 112C252 200 252 290 254 362M226 354H277',
    middle: ({ button, seam }: Ink) =>
      `<path d="M200 68V146" ${seam}/><path d="M200 58v.1" ${button}/>`,
  },
  shorts: {
    bottom: 298,
    zoom: 1.42,
    behind: '',
    sleeve: '',
    parts: [
      'M197 126H264C284 170 296 220 304 290L226 298C222 262 214 236 197 214Z',
      'M197 104H262L264 128H197Z',
    ],
    seams: 'M264 140C258 160 248 168 236 172M225 288L303 280',
    middle: ({ cord, seam }: Ink) =>
      `<path d="M200 128V208" ${seam}/><path d="M194 118C186 140 184 150 186 168M206 118C212 136 214 146 212 160" ${cord}/>`,
  },
};

export type Garment = keyof typeof garments;

/** The pattern that a picture shows, for names that fit it. */
export function patternOf(kind: Garment, n: number): string {
  const pattern = patterns[n % patterns.length];
  const isSober = ['jacket', 'coat', 'trousers', 'shorts'].includes(kind);
  return isSober && pattern !== '格纹' ? '' : pattern;
}

/** The garment alone, 400 wide and high. */
export function drawGarment(kind: Garment, n: number): string {
  const { bottom, zoom, behind, sleeve, parts, seams, middle } = garments[kind];
  const { cloth } = colours[n % colours.length];
  const pattern = patternOf(kind, n);
  const id = `${kind}${n}`;
  const ink = inkFor(cloth);
  const piece = (shape: string, shade: number) => {
    const fills = [mix(cloth, '#000000', shade), pattern && `url(#p${id})`, `url(#s${id})`];
    return fills.map(
      (fill, i) => fill && `<path d="${shape}" fill="${fill}" ${i ? '' : ink.edge}/>`,
    );
  };
  const half = [
    ...(behind ? piece(behind, 0.38) : []),
    ...(sleeve ? piece(sleeve, 0.07) : []),
    ...parts.flatMap((part) => piece(part, 0)),
    `<path d="${seams}" ${ink.seam}/>`,
  ].join('');
  return `<defs>${drawPattern(pattern, `p${id}`, cloth)}<linearGradient id="s${id}"><stop stop-color="#fff" stop-opacity=".06"/><stop offset=".4" stop-color="#fff" stop-opacity=".13"/><stop offset="1" stop-color="#000" stop-opacity=".15"/></linearGradient><clipPath id="c${id}"><path d="M198.5 0H400V400H198.5Z"/></clipPath><g id="h${id}" clip-path="url(#c${id})">${half}</g></defs><g transform="translate(200 372) scale(${zoom}) translate(-200 ${-bottom})"><use href="#h${id}"/><use href="#h${id}" transform="matrix(-1 0 0 1 400 0)"/>${middle(ink)}</g>`;
}

export function garmentPicture(kind: Garment, n: number): string {
  const { wall } = colours[n % colours.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400" width="800" height="800"><defs><radialGradient id="wall" cx=".5" cy=".38" r=".75"><stop stop-color="${mix(wall, '#ffffff', 0.55)}"/><stop offset="1" stop-color="${wall}"/></radialGradient></defs><path d="M0 0H400V400H0Z" fill="url(#wall)"/><ellipse cx="200" cy="376" rx="118" ry="9" fill="#000" opacity=".07"/>${drawGarment(kind, n)}</svg>`;
}

function drawPattern(pattern: string, id: string, cloth: string): string {
  const ink = mix(cloth, isLight(cloth) ? '#26324a' : '#ffffff', 0.62);
  const tile = (size: number, content: string) =>
    `<pattern id="${id}" width="${size}" height="${size}" patternUnits="userSpaceOnUse">${content}</pattern>`;
  if (pattern === '条纹') return tile(18, `<path d="M0 3H18" stroke="${ink}" stroke-width="4"/>`);
  if (pattern === '格纹') {
    return tile(
      36,
      `<path d="M9 0V36M0 9H36" stroke="${ink}" stroke-width="9" opacity=".35"/><path d="M27 0V36M0 27H36" stroke="${ink}" stroke-width="1.5" opacity=".7"/>`,
    );
  }
  if (pattern === '波点') {
    return tile(
      24,
      `<circle cx="6" cy="6" r="3" fill="${ink}"/><circle cx="18" cy="18" r="3" fill="${ink}"/>`,
    );
  }
  return '';
}

function channels(colour: string): number[] {
  return [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16));
}

const isLight = (colour: string) => channels(colour).reduce((sum, part) => sum + part) > 420;

function mix(colour: string, other: string, share: number): string {
  const others = channels(other);
  const mixed = channels(colour).map((part, i) => Math.round(part + (others[i] - part) * share));
  return `#${mixed.map((part) => part.toString(16).padStart(2, '0')).join('')}`;
}
