import { Text, type ColorValue, type TextProps } from 'react-native';

import { color as themeColor } from '@/components/theme';

import { fonts } from './fonts';
import {
  iconGlyphMap,
  webIconGlyphMap,
  type GlyphMap,
  type IconName,
  type WebIconName,
} from './glyphs';

type Props<Glyph extends string, Name extends string> = TextProps & {
  /** A name written in the code must exist; a text from elsewhere may be unknown and draws nothing. */
  name?: Name & (string extends Name ? unknown : Glyph);
  size?: number;
  color?: ColorValue;
};

function createIconSet<Glyph extends string>(glyphs: GlyphMap, fontFamily: string) {
  return function IconOfSet<Name extends string>({
    name,
    size = 20,
    color = themeColor.text,
    style,
    ...text
  }: Props<Glyph, Name>) {
    const code = name && glyphs.get(name);
    return (
      <Text
        // The text beside an icon says what it means; only an icon that can be pressed is read out.
        aria-hidden={!text.onPress}
        role={text.onPress && 'button'}
        allowFontScaling={false}
        {...text}
        style={[
          {
            width: size,
            fontSize: size,
            lineHeight: size,
            color,
            textAlign: 'center',
            userSelect: 'none',
            includeFontPadding: false,
          },
          style,
          { fontFamily, fontWeight: 'normal', fontStyle: 'normal' },
        ]}
      >
        {code && String.fromCodePoint(code)}
      </Text>
    );
  };
}

/** The icons of the whole app. They are drawn in the common font, whichever table knows the name. */
function createIconSetFromVnIcon() {
  return createIconSet<IconName>(iconGlyphMap, fonts[0].fontName);
}

export const Icon = createIconSetFromVnIcon();
export const WebIcon = createIconSet<WebIconName>(webIconGlyphMap, fonts[1].fontName);
