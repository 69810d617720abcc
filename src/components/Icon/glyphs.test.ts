import { iconGlyphMap, webIconGlyphMap } from './glyphs';

test.each([
  // Both tables know these names; the characters differ but for some.
  { name: 'a-tongyongaRX', icon: 0xe624, webIcon: 0xe655 },
  { name: 'youlayou', icon: 0xe621, webIcon: 0xe6ff },
  { name: 'yousanjiao', icon: 0xe795, webIcon: 0xe795 },
  { name: 'sousuo', icon: 0xe63d, webIcon: 0xe63d },
  // Only one table knows these.
  { name: 'kong', icon: 0xe66d, webIcon: undefined },
  { name: 'quanbuxiaoxi', icon: 0xe773, webIcon: 0xe773 },
  // Letter case counts.
  { name: 'icon', icon: undefined, webIcon: undefined },
  { name: 'icon_home', icon: undefined, webIcon: undefined },
])('$name', ({ name, icon, webIcon }) => {
  expect(iconGlyphMap.get(name)).toBe(icon);
  expect(webIconGlyphMap.get(name)).toBe(webIcon);
});

test('no icon is missing', () => {
  expect([iconGlyphMap.size, webIconGlyphMap.size]).toEqual([677, 571]);
});
