import { readRichText } from '@/business/TechPack/richText';

/** The advice of a check as a text field shows it, each paragraph on a line of its own. */
export const readAdvice = (stored: string | null | undefined): string =>
  readRichText(stored)
    .map(({ children = [] }) => children.map(({ text }) => text).join(''))
    .join('\n');

/** What is saved: one paragraph, or the advice as it was stored while nobody has changed its text. */
export function writeAdvice(text: string, stored?: string | null): string | null {
  if (stored !== undefined && text === readAdvice(stored)) return stored;
  return JSON.stringify([{ type: 'paragraph', children: [{ text }] }]);
}
