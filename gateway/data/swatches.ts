import type { Data } from '../platform';
import { storedObjects } from './files';

/** Photographs of materials: a woven ground, or trims lying on paper. */
const swatches = {
  cotton: woven('#e9e2d2', '#d8ceb8', 6),
  wool: woven('#b08a63', '#8f6c49', 14),
  linen: woven('#a9b7a0', '#8fa085', 9),
  lining: woven('#cfd5de', '#c1c8d3', 3),
  buttons: trims(
    [38, 96, 154]
      .flatMap((x) => [60, 140].map((y) => [x + (y % 3) * 6, y]))
      .map(
        ([x, y]) =>
          `<circle cx="${x}" cy="${y}" r="22" fill="#8a6a4c"/><circle cx="${x}" cy="${y}" r="16" fill="#a17f5f"/>${[
            [-4, -4],
            [4, -4],
            [-4, 4],
            [4, 4],
          ]
            .map(([dx, dy]) => `<circle cx="${x + dx}" cy="${y + dy}" r="2" fill="#4c3826"/>`)
            .join('')}`,
      ),
  ),
  zip: trims([
    '<path d="M100 10V190" stroke="#39404f" stroke-width="44"/><path d="M100 10V190" stroke="#c9ccd3" stroke-width="9" stroke-dasharray="4 3"/><rect x="91" y="92" width="18" height="40" rx="6" fill="#8d929c"/>',
  ]),
};

export type Swatch = keyof typeof swatches;

function woven(light: string, dark: string, thread: number): string {
  return `<defs><pattern id="w" width="${thread * 2}" height="${thread * 2}" patternUnits="userSpaceOnUse"><path d="M0 0H${thread * 2}V${thread * 2}H0Z" fill="${light}"/><path d="M0 0H${thread}V${thread}H0ZM${thread} ${thread}H${thread * 2}V${thread * 2}H${thread}Z" fill="${dark}"/></pattern></defs><path d="M0 0H200V200H0Z" fill="url(#w)"/>`;
}

function trims(shapes: string[]): string {
  return `<path d="M0 0H200V200H0Z" fill="#f1ece4"/>${shapes.join('')}`;
}

/** Puts the photograph into the object storage and gives its address. */
export function swatchUrl(data: Data, swatch: Swatch): string {
  const key = `materials/${swatch}.svg`;
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="400" height="400">${swatches[swatch]}</svg>`;
  data(storedObjects).set(key, { type: 'image/svg+xml', bytes: Buffer.from(picture) });
  return `/oss/${key}`;
}
