import type { StatusOption } from '@/components/Status/StatusWrapper';

/** How far a statement is, as the platform numbers it. */
export const RECONCILIATION = { OPEN: 1, CONFIRMED: 2, DISPUTED: 3, VOID: 4 } as const;

/** The states that the portal shows. They have numbers of their own: above, 2 and 3 are the other way round. */
export const FINANCIAL_RECONCILIATION_STATUS_ENUM = {
  Pending_Reconciliation: 1,
  Bill_Abnormal: 2,
  Reconciled: 3,
  CustomerPay: 4,
  Settled: 5,
  Deprecated: 6,
  Partial_Payment: 7,
} as const;

export type DisplayStatus =
  (typeof FINANCIAL_RECONCILIATION_STATUS_ENUM)[keyof typeof FINANCIAL_RECONCILIATION_STATUS_ENUM];

const STATUS = FINANCIAL_RECONCILIATION_STATUS_ENUM;

/** A settled statement has a stamp instead of a tag. */
export const FINANCIAL_RECONCILIATION_STATUS_LIST: StatusOption[] = [
  { value: STATUS.Pending_Reconciliation, label: '待对账', status: 'warning' },
  { value: STATUS.Bill_Abnormal, label: '账单异常', status: 'danger' },
  { value: STATUS.Reconciled, label: '已对账', status: 'success' },
  { value: STATUS.CustomerPay, label: '待客户付款', status: 'warning' },
  { value: STATUS.Deprecated, label: '已作废', status: 'disabled' },
  { value: STATUS.Partial_Payment, label: '部分付款', status: 'warning' },
];

const ofReconciled: { [paymentStatus: number]: DisplayStatus[] } = {
  1: [STATUS.Reconciled, STATUS.CustomerPay],
  2: [STATUS.Reconciled, STATUS.Partial_Payment],
  3: [STATUS.Settled],
};

/** The first one decides what can be done with the statement. */
export function getStatusList(
  financialReconciliationStatus: unknown,
  paymentStatus: unknown,
): DisplayStatus[] {
  switch (financialReconciliationStatus) {
    case RECONCILIATION.OPEN:
      return [STATUS.Pending_Reconciliation];
    case RECONCILIATION.CONFIRMED:
      return (typeof paymentStatus === 'number' && ofReconciled[paymentStatus]) || [];
    case RECONCILIATION.DISPUTED:
      return [STATUS.Bill_Abnormal];
    case RECONCILIATION.VOID:
      return [STATUS.Deprecated];
    default:
      return [];
  }
}

/** What can be wrong with a statement. */
export const errorTypeList = [
  { value: '1', label: '数量问题' },
  { value: '2', label: '金额问题' },
  { value: '3', label: '其它问题' },
];
