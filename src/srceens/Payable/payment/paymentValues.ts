import type { PayableBill, PayableBillLine } from '@/services/financecenter/payableBill';
import type { PayablePayment, PayablePaymentInfo } from '@/services/financecenter/payablePayment';

import { DISTRIBUTION_MODE, type Share } from './allocation';

export type PaymentValues = {
  zeroAmount?: number | '';
  /** The amount in percent of what is unpaid. */
  scale?: number | string;
  paymentAmount?: number | string;
  distributionMode: string;
  payablePaymentInfo: Partial<PayablePaymentInfo>;
  /** What the lines got when the amount was last spread over them. */
  shares: Share[];
  /** What was typed for a line since. */
  byHand: (number | '' | undefined)[];
};

export const emptyPayment: PaymentValues = {
  distributionMode: DISTRIBUTION_MODE.PRORATE,
  payablePaymentInfo: {},
  shares: [],
  byHand: [],
};

export const shareOf = ({ shares, byHand }: Pick<PaymentValues, 'shares' | 'byHand'>, i: number) =>
  byHand[i] ?? shares[i];

/** What has to be filled in yet. */
export function findMissing({ payablePaymentInfo }: PaymentValues): string | undefined {
  if (!payablePaymentInfo.bankAccountNum) return '银行账号必填';
  return payablePaymentInfo.openAccountName ? undefined : '开户名必填';
}

/** `payer` is the bill, or the first of several: they agree in all that is read of it. */
export const toPayment = (
  payer: PayableBill,
  lines: readonly PayableBillLine[],
  values: PaymentValues,
): PayablePayment => ({
  mainCompanyId: payer.mainCompanyId ?? '',
  settleAccountId: payer.settleAccountId ?? '',
  settleAccountFullName: payer.settleAccountFullName ?? '',
  paymentMode: 2,
  businessType: payer.businessType,
  payablePaymentInfo: values.payablePaymentInfo as PayablePaymentInfo,
  zeroAmount: values.zeroAmount,
  paymentAmount: values.paymentAmount,
  distributionMode: values.distributionMode,
  payablePaymentBills: lines.map(({ billNum }, i) => ({
    sourceNum: billNum,
    paymentAmount: shareOf(values, i),
  })),
});
