import { toFixedNumber } from '@/utils/amount';

/** An amount rounded down to two decimals. What is no number counts as 0. */
export function toFixedNumberFloor(value: number | string | null | undefined): string {
  const number = Number(value) || 0;
  const nearest = Number(toFixedNumber(number));
  return toFixedNumber(nearest > number ? nearest - 0.01 : nearest);
}
