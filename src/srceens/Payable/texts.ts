import { toFixedNumber } from '@/utils/amount';

/** Where the goods of a bill come from. What isn't said counts as material. */
export const businessTypeText = (businessType: number | null | undefined) =>
  businessType === 1 ? '成品采购' : '物料采购';

export const amountText = (amount: number | null | undefined) =>
  amount ? toFixedNumber(amount) : '0';
