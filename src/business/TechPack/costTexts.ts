export type Amount = number | string | null | undefined;

/** Writes an amount, or "-" where it is missing. Zero isn't missing. */
export function ifGiven(amount: Amount, write: (amount: number | string) => string): string {
  return amount === undefined || amount === null || amount === '' ? '-' : write(amount);
}

/** A price as it was agreed, with all its decimals. */
export const formatPrice = (price: Amount) => ifGiven(price, (given) => `¥ ${given}`);
