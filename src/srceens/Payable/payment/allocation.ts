import { sumBy } from 'es-toolkit';

import type { PayableBillLine } from '@/services/financecenter/payableBill';
import { toFixedNumber } from '@/utils/amount';

/** How the amount of a payment is spread over the lines of its bills. */
export const DISTRIBUTION_MODE = { SEQUENCE: '1', SELECTMANUALLY: '2', PRORATE: '3' } as const;

/** What a line gets of a payment: a number, or the text that the platform takes for one. */
export type Share = number | string | null | undefined;

type Unpaid = Pick<PayableBillLine, 'unPaidAmount'>;

/** The share of each line. Undefined where they stay as they are: by hand, and without an amount. */
export function allocate(
  mode: string,
  amount: number,
  lines: readonly Unpaid[],
): Share[] | undefined {
  if (!amount) return undefined;
  if (mode === DISTRIBUTION_MODE.SEQUENCE) return inSequence(amount, lines);
  if (mode === DISTRIBUTION_MODE.PRORATE) return inProportion(amount, lines);
  return undefined;
}

/** One after the other is paid, until nothing is left. */
function inSequence(amount: number, lines: readonly Unpaid[]): number[] {
  let rest = amount;
  return lines.map(({ unPaidAmount }) => {
    const unpaid = unPaidAmount ?? 0;
    const share = rest > unpaid ? unpaid : Math.max(rest, 0);
    rest -= unpaid;
    return toCents(share);
  });
}

/** Each is rounded by itself, so that together they may miss the amount by some cents. */
function inProportion(amount: number, lines: readonly Unpaid[]): string[] {
  const total = sumOf(lines.map(({ unPaidAmount }) => unPaidAmount));
  return lines.map(({ unPaidAmount }) =>
    toFixedNumber(total && ((unPaidAmount ?? 0) / total) * amount),
  );
}

/** In whole cents. What is no number counts as 0. */
export const sumOf = (amounts: readonly Share[]): number =>
  toCents(sumBy(amounts, (amount) => Number(amount) || 0));

const toCents = (amount: number) => Number(toFixedNumber(amount));

/** The percentage and the amount of a payment follow from each other when one of them is typed. */
export const amountFor = (percentage: string, unpaid: number) =>
  linked(percentage, unpaid, (typed) => (typed * unpaid) / 100);
export const percentageFor = (amount: string, unpaid: number) =>
  linked(amount, unpaid, (typed) => (typed / unpaid) * 100);

const linked = (text: string, unpaid: number, follow: (typed: number) => number) =>
  text && unpaid ? toFixedNumber(follow(parseFloat(text))) : 0;
