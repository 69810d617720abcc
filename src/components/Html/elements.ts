import type { TextStyle } from 'react-native';

import { color } from '@/components/theme';

import type { Paragraph } from './types';

const names = (text: string): ReadonlySet<string> => new Set(text.split(' '));

/** What stands in these isn't text for a reader. */
const unread = names(
  'applet audio canvas embed frame frameset head iframe math noembed noframes noscript object option script select style svg template textarea title xmp',
);
const tagsWithLook = names('h1 h2 h3 h4 h5 h6 pre blockquote');
const blocks = names(
  'address article aside body caption center dd details div dl dt fieldset figcaption figure footer form header hr html img li main nav ol p section summary table tbody td tfoot th thead tr ul video',
);

export const isUnread = (name: string) => unread.has(name);
export const isBlock = (name: string) => blocks.has(name) || tagsWithLook.has(name);
export const isTagWithLook = (name: string): name is NonNullable<Paragraph['tag']> =>
  tagsWithLook.has(name);

const bold: TextStyle = { fontWeight: 'bold' };
const italic: TextStyle = { fontStyle: 'italic' };
const underlined: TextStyle = { textDecorationLine: 'underline' };
const struck: TextStyle = { textDecorationLine: 'line-through' };

export const textStyles = new Map<string, TextStyle>([
  ['b', bold],
  ['strong', bold],
  ['th', bold],
  ['i', italic],
  ['em', italic],
  ['u', underlined],
  ['ins', underlined],
  ['s', struck],
  ['strike', struck],
  ['del', struck],
  ['a', { color: color.primary }],
]);
