import { jsonBody, pathQuery } from '@/services/operation';

/** An application for the payment of one or more bills of one supplier. */
export type PayablePayment = {
  mainCompanyId: string;
  settleAccountId: string;
  settleAccountFullName: string;
  businessType?: number | null;
  paymentMode: 2;
  payablePaymentInfo: PayablePaymentInfo;
  /** Written off. */
  zeroAmount?: number | string;
  paymentAmount?: number | string;
  /** Spreads the amount over the bills "1" one after the other, "2" by hand, "3" in proportion. */
  distributionMode: string;
  payablePaymentBills: { sourceNum: string; paymentAmount?: number | string | null }[];
};

/** The account that receives the payment, and how it is paid. */
export type PayablePaymentInfo = {
  bankAccountNum: string;
  openAccountName: string;
  openAccountBank?: string | null;
  /** The branch, and the line number of the branch. */
  dotName?: string | null;
  lineNum?: string | null;
  transferModeId?: string;
  deadlineDate?: string;
  remark?: string;
};

export const postPayablePaymentModifyPayablePayment = jsonBody<PayablePayment>(
  '/api/financecenter/payable-payment/modify-payable-payment',
  { does: '申请付款', isGrave: true },
);
export const getPayablePaymentIdPayablePaymentDetail = pathQuery<'id'>(
  'GET',
  '/api/financecenter/payable-payment/<id>/payable-payment-detail',
);
