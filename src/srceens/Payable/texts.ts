import { toFixedNumber, toFixedNumberConvertText } from '@/utils/amount';

/** The kind of purchase that a bill is about. Without a type it counts as one of materials. */
export const businessTypeText = (businessType: number | null | undefined) =>
  businessType === 1 ? '成品采购' : '物料采购';

type Amount = number | null | undefined;

export const amountText = (amount: Amount) => (amount ? toFixedNumber(amount) : '0');

/** From ten thousand up in units of 万. */
export const shortAmountText = (amount: Amount) =>
  amount ? toFixedNumberConvertText(amount) : '0';
