import { formatText } from './format';

type Text = string | null | undefined;

/** "[code]name", or as much of it as there is. */
export function withCode(code: Text, name: Text): string {
  return `${code ? `[${code}]` : ''}${name ?? ''}`;
}

/** The same, but "-" if there is no name. */
export function codeAndName(code: Text, name: Text): string {
  return name ? withCode(code, name) : '-';
}

type Sku = { colorName?: Text; sizeName?: Text; shapeName?: Text };

/** "藏青,M,160/84A", with "-" for what is missing. */
export const skuText = (sku?: Sku | null): string =>
  [sku?.colorName, sku?.sizeName, sku?.shapeName].map(formatText).join(',');

/** The digits of a card or phone number, in groups of four. */
export function formatCardNumber(text: Text): string {
  return (text ?? '').replace(/\D/g, '').replace(/\d{4}(?=\d)/g, '$& ');
}

/** A message of HTML in one line of plain text. */
export function transformMessageTitle(html: unknown): string {
  if (typeof html !== 'string') return '';
  return html
    .replace(/<img[^>]*>/gi, '[图片]')
    .replace(/<[^>]*>/g, '')
    .trim();
}

/**
 * A field of a record as a text, empty if it holds an object: one odd record must not keep a whole list from the
 * screen.
 */
export const asText = (value: unknown): string =>
  typeof value === 'object' ? '' : String(value ?? '');

/** "array", "null", "date" and so on, where `typeof` only knows objects. */
export function getType(value: unknown): string {
  return Object.prototype.toString.call(value).slice(8, -1).toLowerCase();
}
