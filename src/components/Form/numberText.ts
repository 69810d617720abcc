/** A text as a keyboard for numbers writes it: a Chinese one may write "１２。５" for 12.5. */
const toHalfWidth = (text: string) =>
  text
    .replace(/[！-～]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0))
    .replace(/[。｡]/g, '.');

/** A typed or pasted amount without spaces and currencies. */
export const bareAmount = (text: string) => toHalfWidth(text).replace(/[\s¥￥$€£元]/g, '');

/**
 * The number that a text begins with, as it is typed: "12." on the way to 12.5. It keeps at most `places`
 * decimals, and no point if that is 0. Empty unless the text begins with a number, and also for "3万", which
 * isn't 3.
 */
export function readNumber(text: string, places = Infinity): string {
  if (/[万亿]/.test(text)) return '';
  const bare = bareAmount(text).replace(/[\u4E00-\u9FFF]/g, '');
  // A comma that parts no thousands may be meant as the point: "1,5" is not 15.
  const parts = /^(\d{1,3}(?:,\d{3})+(?![\d,])|\d*(?![\d,]))(\.\d*)?/.exec(bare);
  if (!parts) return '';
  const [, whole, decimals = ''] = parts;
  return (whole.replaceAll(',', '') + decimals.slice(0, places && places + 1))
    .replace(/^0+(?=\d)/, '')
    .replace(/^\./, '0.');
}

/** The digits of a typed text, whatever else is among them. */
export const readDigits = (text: string) => bareAmount(text).replace(/\D/g, '');

/**
 * What a number field shows: the text as it was typed, as long as its number is the value of the field. So "1."
 * can stand there on the way to 1.5, and "0.0" on the way to 0.05.
 */
export function numberText(value: unknown, typed: string, places?: number): string {
  const text = typed && readNumber(typed, places);
  if (!text || Number(text) !== value) return String(value ?? '');
  // An input method that is still composing a character writes it twice if it is replaced.
  return toHalfWidth(typed) === text ? typed : text;
}

/** Whether a text without a number is what deleting has left, and not something typed or pasted. */
export const isErased = (text: string, shown: string) => shown.startsWith(text);
