/** The number that a typed text begins with. Null unless it begins with a digit. */
export function readNumber(text: string): number | null {
  if (!/^\d/.test(text)) return null;
  return parseFloat(text.replace(/[\u4E00-\u9FFF]/g, ''));
}

/** The number that the digits of a typed text form, whatever else is among them. Null for no text. */
export function readDigits(text: string): number | null {
  return text ? Number(text.replace(/\D/g, '')) : null;
}

/** A typed text with at most so many places after its point. With none, the point goes too. */
export const cutDecimals = (text: string, places: number) =>
  text.replace(/\.\d*/, (decimals) => decimals.slice(0, places && places + 1));

/**
 * What a number field shows. While a decimal is typed, its text stands for as long as it reads as the
 * field's number: "1." on the way to 1.5, "0.0" on the way to 0.05.
 */
export function numberText(value: unknown, typed: string, isDecimal: boolean): string {
  const stands = isDecimal && /^\d+\.?\d*$/.test(typed) && Number(typed) === value;
  return stands ? typed : String(value ?? '');
}
