import type { TextStyle } from 'react-native';

/** A stretch of text that looks the same from its start to its end. */
type Run = { text: string; style: TextStyle; href?: string };

export type Paragraph = {
  type: 'paragraph';
  runs: Run[];
  /** The element around it, when that has a look of its own. */
  tag?: 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6' | 'pre' | 'blockquote';
  align?: 'left' | 'center' | 'right';
  /** How many lists it stands in. */
  depth: number;
  /** What stands before the first paragraph of a list's entry. */
  marker?: string;
};

export type Length = { value: number; isPercentage: boolean };

export type Media = {
  type: 'picture' | 'video';
  src: string;
  alt?: string;
  width?: Length;
  height?: Length;
};

export type Cell = { blocks: Block[]; span: number };
type Table = { type: 'table'; rows: Cell[][] };
export type Block = Paragraph | Media | Table | { type: 'line' };
