export type Amount = number | string | null | undefined;

/** Writes an amount unless there is none; zero is one. */
export function ifGiven(amount: Amount, write: (amount: number | string) => string): string {
  return amount === undefined || amount === null || amount === '' ? '-' : write(amount);
}

/** A price as it was agreed, with all its decimals. */
export const formatPrice = (price: Amount) => ifGiven(price, (given) => `¥ ${given}`);
