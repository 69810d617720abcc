import { clamp } from 'es-toolkit';
import type { TextStyle } from 'react-native';

import type { Length, Paragraph } from './types';

type Attributes = Record<string, string | undefined>;

/** The address of a picture, a video or a page, if it is one of the web. */
export function getWebAddress(address = ''): string | undefined {
  const text = address.trim().replace(/^\/\//, 'https://');
  return /^https?:\/\/[^/\s]/i.test(text) ? text : undefined;
}

export function getLink(address = ''): string | undefined {
  const text = address.trim();
  return /^(mailto|tel):[^\s]/i.test(text) ? text : getWebAddress(text);
}

/** "120", "120px" or "50%". */
export function getLength(text = ''): Length | undefined {
  const [, number, unit] = /^\s*(\d+(?:\.\d+)?)\s*(px|%)?\s*$/i.exec(text) ?? [];
  const value = Number(number);
  return value > 0 ? { value, isPercentage: unit === '%' } : undefined;
}

/** The declarations of a style attribute. */
export function getDeclarations({ style = '' }: Attributes): Attributes {
  return Object.fromEntries(
    style
      .toLowerCase()
      .split(';')
      .map((declaration) => declaration.split(':').map((part) => part.trim())),
  );
}

/** What a writer may change of a text: nothing that moves, covers or hides other things. */
export function getTextStyle(attributes: Attributes): TextStyle {
  const wanted = getDeclarations(attributes);
  const weight = wanted['font-weight'];
  const line = wanted['text-decoration-line'] ?? wanted['text-decoration'];
  const style = {
    color: getColor(wanted.color) ?? getColor(attributes.color?.trim().toLowerCase()),
    backgroundColor: getColor(wanted['background-color'] ?? wanted.background),
    fontSize: getFontSize(wanted['font-size']),
    fontWeight: weight && (/^(bold|bolder|[6-9]00)$/.test(weight) ? 'bold' : 'normal'),
    fontStyle: wanted['font-style'] && (wanted['font-style'] === 'italic' ? 'italic' : 'normal'),
    textDecorationLine: /underline|line-through/.exec(line ?? '')?.[0],
  };
  // Without a value, the style around the text applies.
  return Object.fromEntries(Object.entries(style).filter(([, value]) => value));
}

export function getAlignment(attributes: Attributes): Paragraph['align'] {
  const align = getDeclarations(attributes)['text-align'] ?? attributes.align?.toLowerCase();
  return align === 'center' || align === 'right' || align === 'left' ? align : undefined;
}

const colorPattern =
  /^(#[\da-f]{3}|#[\da-f]{6}|[a-z]{3,20}|rgba?\(\s*\d{1,3}(\s*,\s*\d{1,3}){2}(\s*,\s*[\d.]+)?\s*\))$/;
/** Such words take the colour from elsewhere or stand for none. */
const notColors = /^(inherit|initial|unset|revert|currentcolor|transparent|none)$/;

function getColor(text = ''): string | undefined {
  return colorPattern.test(text) && !notColors.test(text) ? text : undefined;
}

/** A size that can be read and doesn't push the rest off the screen. */
function getFontSize(text = ''): number | undefined {
  const [, number, unit] = /^(\d+(?:\.\d+)?)(px|pt)$/.exec(text) ?? [];
  if (!number) return undefined;
  const size = Number(number) * (unit === 'pt' ? 4 / 3 : 1);
  return Math.round(clamp(size, 10, 32));
}
