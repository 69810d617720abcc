import { portrait } from './portraits';

/** Written across each paper, so that nobody takes it for a real one. */
const stamp = (x: number, y: number, size: number) =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="#d63200" opacity=".45" text-anchor="middle" transform="rotate(-18 ${x} ${y})">样例 SAMPLE</text>`;

const lines = (x: number, y: number, widths: number[]) =>
  widths
    .map(
      (width, i) =>
        `<rect x="${x}" y="${y + i * 34}" width="${width}" height="10" rx="5" fill="#b9c2d6"/>`,
    )
    .join('');

export function licence(n: number): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 450" width="1280" height="900"><path d="M0 0H640V450H0Z" fill="#fdfaf0"/><path d="M18 18H622V432H18Z" fill="none" stroke="#c9a961" stroke-width="6"/><text x="320" y="100" font-size="44" fill="#3a3f52" text-anchor="middle">营业执照</text>${lines(80, 160, [300, 360 + (n % 5) * 20, 260, 400, 330, 220])}<circle cx="520" cy="350" r="46" fill="none" stroke="#d63200" stroke-width="5" opacity=".5"/>${stamp(320, 270, 72)}</svg>`;
}

/** The front has a portrait, the back has none. */
export function idCard(n: number): string {
  const isFront = n % 2 === 0;
  const face = isFront
    ? `<svg x="430" y="90" width="150" height="190" viewBox="0 0 200 200">${portrait(n)}</svg>`
    : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 400" width="1280" height="800"><rect width="640" height="400" rx="28" fill="${isFront ? '#e6eefb' : '#f3eef8'}"/><text x="60" y="80" font-size="30" fill="#3a3f52">${isFront ? '身份证 正面' : '身份证 背面'}</text>${lines(60, 130, [180, 240, 300, 260, 210])}${face}${stamp(320, 240, 66)}</svg>`;
}
