import type { RichTextParagraph } from '@/components/RichText/types';

/**
 * The paragraphs of a stored text. Platforms keep them as JSON, alone or as the `desc` of an object;
 * anything else is somebody's plain text.
 */
export function readRichText(text: string | null | undefined): RichTextParagraph[] {
  if (!text) return [];
  const stored = parse(text);
  const paragraphs = isWrapped(stored) ? (stored.desc ?? []) : stored;
  if (Array.isArray(paragraphs) && paragraphs.every(isParagraph)) return paragraphs;
  const plain = typeof stored === 'string' ? stored : text;
  return plain.split('\n').map((line) => ({ type: 'paragraph', children: [{ text: line }] }));
}

/** Whether there is anything to read. A text may begin with an empty line. */
export const hasText = (paragraphs: readonly RichTextParagraph[]): boolean =>
  paragraphs.some(({ children = [] }) => children.some(({ text }) => text.trim()));

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function isWrapped(value: unknown): value is { desc?: unknown } {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function isParagraph(value: unknown): value is RichTextParagraph {
  const { children = [] } = (value ?? {}) as { children?: unknown };
  return Array.isArray(children) && children.every((leaf) => typeof leaf?.text === 'string');
}
