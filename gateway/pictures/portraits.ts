const skins = ['#f6d3b8', '#eec3a2', '#f9dcc6', '#e3b48f'];
const walls = ['#cfe0f5', '#f6dcd4', '#d7ead9', '#efe3c8', '#e2daf2', '#d3e8ec'];
const clothes = ['#3b5b92', '#c9695c', '#5b8a6a', '#e0a83e', '#7a64a8', '#44505e', '#f4f1ea'];
const hairs = ['#2b2422', '#3a2a22', '#1f2126', '#5a3d2b'];

/** What frames the face from behind, and the hair over the forehead. */
const haircuts = [
  {
    behind: 'M58 92C54 46 76 30 100 30S146 46 142 92L148 150H52Z',
    front: 'M62 88C62 56 80 42 104 44C124 46 136 58 138 88C124 82 112 72 104 60C96 76 80 84 62 88Z',
  },
  {
    behind:
      'M60 88C54 50 74 32 100 32S146 50 140 88C146 116 138 126 130 126H70C62 126 54 116 60 88Z',
    front: 'M62 84C66 56 82 46 100 46S134 56 138 84C118 78 82 78 62 84Z',
  },
  {
    behind: 'M100 8A17 17 0 1 1 99.9 8ZM62 90C58 48 78 34 100 34S142 48 138 90Z',
    front: 'M63 86C64 58 82 44 100 44S136 58 137 86C130 66 118 58 100 58S70 66 63 86Z',
  },
  {
    behind: 'M62 86C58 46 78 34 102 34S144 48 138 86Z',
    front:
      'M63 82C60 54 78 38 106 40C130 40 142 56 137 82C132 68 126 64 116 62C98 66 78 62 70 66C66 70 64 76 63 82Z',
  },
  {
    behind: 'M62 82C60 48 80 36 100 36S140 48 138 82Z',
    front: 'M63 80C62 52 80 42 100 42S138 52 137 80C134 64 126 58 100 58S66 64 63 80Z',
  },
  {
    behind: 'M62 84C56 44 80 28 108 34C134 34 144 56 138 84Z',
    front:
      'M63 82C64 60 70 54 84 52C106 60 122 56 132 62C136 68 137 74 137 82L142 58C134 36 112 32 94 36C72 38 60 54 63 82Z',
  },
];

/** A colleague's portrait; the first three haircuts of every six are women's. */
export function portrait(n: number): string {
  const pick = (from: string[], step: number) => from[(n * step + (n >> 2)) % from.length];
  const skin = pick(skins, 3);
  const hair = pick(hairs, 5);
  const { behind, front } = haircuts[n % haircuts.length];
  const glasses =
    n % 5 === 3
      ? '<path d="M74 94a11 10 0 1 0 22 0a11 10 0 1 0-22 0M104 94a11 10 0 1 0 22 0a11 10 0 1 0-22 0M96 92h8" fill="none" stroke="#4a4a52" stroke-width="2.4"/>'
      : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="400" height="400"><path d="M0 0H200V200H0Z" fill="${pick(walls, 1)}"/><path d="${behind}" fill="${hair}"/><path d="M28 200C30 162 58 152 84 148H116C142 152 170 162 172 200Z" fill="${pick(clothes, 2)}"/><path d="M84 120H116V148C112 162 88 162 84 148Z" fill="${skin}"/><path d="M84 128C92 138 108 138 116 128V136C108 146 92 146 84 136Z" opacity=".1"/><path d="M64 84C64 56 80 46 100 46S136 56 136 84C136 114 120 134 100 134S64 114 64 84Z" fill="${skin}"/><path d="${front}" fill="${hair}"/><path d="M85 94v.1M115 94v.1" stroke="#2b2b30" stroke-width="6" stroke-linecap="round"/><path d="M90 115C96 121 104 121 110 115" fill="none" stroke="#b0605a" stroke-width="3" stroke-linecap="round"/>${glasses}</svg>`;
}
