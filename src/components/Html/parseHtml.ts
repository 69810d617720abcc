import { clamp } from 'es-toolkit';
import type { TextStyle } from 'react-native';

import { color } from '@/components/theme';
import { readHtml } from '@/device/readHtml';

import { isBlock, isTagWithLook, isUnread, textStyles } from './elements';
import {
  getAlignment,
  getDeclarations,
  getLength,
  getLink,
  getTextStyle,
  getWebAddress,
} from './safeValues';
import { shorten } from './shorten';
import type { Block, Cell, Media, Paragraph } from './types';

type Attributes = Record<string, string>;

/** A browser's time for a line grows with the square of its length: 30,000 characters took it seconds. */
const longLine = /.{2000}/gu;

/** What applies inside of an element. */
type Scope = {
  name: string;
  style: TextStyle;
  href?: string;
  tag?: Paragraph['tag'];
  align?: Paragraph['align'];
  list?: { depth: number; isOrdered: boolean; count: number };
};

/**
 * Reads HTML that anybody may have written. What comes out holds only what is named here: texts with
 * a few styles, and pictures, videos and links with an address of the web. Everything else is left
 * out; an unknown element leaves its text. Of a text that would freeze the phone it reads the start.
 *
 * With `keepsLines` a line feed breaks the line, as it does in a typed text.
 */
export function parseHtml(html: string, { keepsLines = false } = {}): Block[] {
  const root: Block[] = [];
  const scopes: Scope[] = [{ name: '', style: {} }];
  /** Where the next block goes: the whole or a table's cell. */
  let blocks = root;
  let paragraph: Paragraph | undefined;
  let marker: string | undefined;
  let rows: Cell[][] = [];
  // A table in a cell is mostly there for the layout: its texts just stand below each other.
  const open = { unread: 0, table: 0, cell: 0 };

  const addText = (endless: string) => {
    const text = endless.replace(longLine, '$&\n');
    const { style, href, tag, align, list } = scopes.at(-1)!;
    if (!paragraph) {
      paragraph = { type: 'paragraph', runs: [], tag, align, depth: list?.depth ?? 0, marker };
      marker = undefined;
    }
    const last = paragraph.runs.at(-1);
    if (last?.style === style && last.href === href) last.text += text;
    else paragraph.runs.push({ text, style, href });
  };

  const endParagraph = () => {
    if (paragraph) blocks.push(trimEnd(paragraph));
    paragraph = undefined;
  };

  const addMedia = (type: Media['type'], attributes: Attributes) => {
    const src = getWebAddress(attributes.src);
    if (!src) return;
    const wanted = getDeclarations(attributes);
    const width = getLength(wanted.width) ?? getLength(attributes.width);
    const height = getLength(wanted.height) ?? getLength(attributes.height);
    blocks.push({ type, src, alt: attributes.alt, width, height });
  };

  const startCell = ({ colspan = '' }: Attributes) => {
    const cell = { blocks: [], span: clamp(parseInt(colspan, 10) || 1, 1, 12) };
    if (rows.length === 0) rows.push([]);
    rows.at(-1)!.push(cell);
    blocks = cell.blocks;
  };

  readHtml(shorten(html), {
    onopentag(name, attributes) {
      if (isUnread(name)) open.unread += 1;
      if (open.unread > 0) return;
      if (name === 'br') return addText('\n');
      if (isBlock(name)) endParagraph();

      const outer = scopes.at(-1)!;
      if (name === 'hr') blocks.push({ type: 'line' });
      if (name === 'img') addMedia('picture', attributes);
      if (name === 'video' || (name === 'source' && outer.name === 'video'))
        addMedia('video', attributes);
      if (name === 'table') open.table += 1;
      if (name === 'tr' && open.table === 1) rows.push([]);
      if (name === 'td' || name === 'th') {
        open.cell += 1;
        if (open.table === 1 && open.cell === 1) startCell(attributes);
      }

      const scope = {
        ...outer,
        name,
        style: { ...outer.style, ...textStyles.get(name), ...getTextStyle(attributes) },
        align: (name === 'center' ? name : getAlignment(attributes)) ?? outer.align,
      };
      if (name === 'a') scope.href = getLink(attributes.href);
      if (attributes.class?.split(/\s+/).includes('mention')) scope.style.color = color.primary;
      if (isTagWithLook(name)) scope.tag = name;
      if (name === 'ul' || name === 'ol') {
        const depth = (outer.list?.depth ?? 0) + 1;
        scope.list = { depth, isOrdered: name === 'ol', count: 0 };
      }
      if (name === 'li' && scope.list) {
        scope.list.count += 1;
        marker = scope.list.isOrdered ? `${scope.list.count}.` : '•';
      }
      scopes.push(scope);
    },

    ontext(text) {
      const { name, tag } = scopes.at(-1)!;
      // The text in a video is for browsers that can't show it.
      if (open.unread > 0 || name === 'video') return;
      if (tag === 'pre') return addText(text);
      const isAfterBlank = !paragraph || /[ \n]$/.test(paragraph.runs.at(-1)!.text);
      const inOneLine = text.replace(keepsLines ? /[ \t\r\f]+/g : /[ \t\r\f\n]+/g, ' ');
      const shown = isAfterBlank ? inOneLine.replace(paragraph ? /^ / : /^[ \n]+/, '') : inOneLine;
      if (shown) addText(shown);
    },

    onclosetag(name) {
      if (isUnread(name)) open.unread -= 1;
      else if (open.unread === 0 && scopes.at(-1)!.name === name) {
        scopes.pop();
        if (isBlock(name)) endParagraph();
        if (name === 'li') marker = undefined;
        if (name === 'td' || name === 'th') {
          open.cell -= 1;
          if (open.cell === 0) blocks = root;
        }
        if (name === 'table') {
          open.table -= 1;
          if (open.table === 0 && rows.some((row) => row.length > 0))
            root.push({ type: 'table', rows: rows.filter((row) => row.length > 0) });
          if (open.table === 0) rows = [];
        }
      }
    },
  });
  endParagraph();
  return root;
}

/** Without the blanks at its end and the line break that ends its last line. */
function trimEnd(paragraph: Paragraph): Paragraph {
  const last = paragraph.runs.at(-1)!;
  last.text = last.text.replace(/ +$/, '').replace(/\n$/, '');
  // A lone line break is an empty line.
  if (paragraph.runs.every(({ text }) => !text)) last.text = ' ';
  return paragraph;
}
