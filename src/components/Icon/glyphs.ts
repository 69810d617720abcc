import commonIconGlyphs from './commonIconGlyphs.json';
import webIconGlyphs from './webIconGlyphs.json';

export type IconName = keyof typeof commonIconGlyphs;
export type WebIconName = keyof typeof webIconGlyphs;

/** Characters of the two fonts by the names of their pictures. */
export type GlyphMap = ReadonlyMap<string, number>;

const webGlyphs = Object.entries(webIconGlyphs);

/** Where both tables know a name, the common picture wins. */
export const iconGlyphMap: GlyphMap = new Map([...webGlyphs, ...Object.entries(commonIconGlyphs)]);
export const webIconGlyphMap: GlyphMap = new Map(webGlyphs);
