import type { ListOperation, ListOperations } from '@/components/BaseList/listOperations';
import {
  postPayableBillBatchAudit,
  postPayableBillBatchConfirm,
  postPayableBillBatchDelete,
  postPayableBillBatchSettleCase,
  type PayableBill,
} from '@/services/financecenter/payableBill';

import { applyForPayment } from './payableStore';
import { BILL_AUDIT_STATUS, BILL_CONFIRM_STATUS_ENUM, SETTLE_CASE_STATUS_ENUM } from './status';

type Operation = ListOperation<PayableBill>;

const { ANTI_AUDIT, AUDITED, CANCEL } = BILL_AUDIT_STATUS;
const { UNCONFIRMED, CONFIRMED } = BILL_CONFIRM_STATUS_ENUM;
const { CASE_NOT_CLOSED, CASE_CLOSED } = SETTLE_CASE_STATUS_ENUM;

const confirm: Operation = {
  label: '确认',
  call: (ids) => postPayableBillBatchConfirm({ ids, operate: CONFIRMED }),
};
const unConfirm: Operation = {
  label: '反确认',
  call: (ids) => postPayableBillBatchConfirm({ ids, operate: UNCONFIRMED }),
};
export const audit: Operation = {
  label: '审核',
  call: (ids) => postPayableBillBatchAudit({ ids, operate: AUDITED }),
};
const antiAudit: Operation = {
  label: '反审核',
  call: (ids) => postPayableBillBatchAudit({ ids, operate: ANTI_AUDIT }),
};
const cancel: Operation = {
  label: '作废',
  call: (ids) => postPayableBillBatchAudit({ ids, operate: CANCEL }),
};
const closeCase: Operation = {
  label: '结案',
  call: (ids) => postPayableBillBatchSettleCase({ ids, operate: CASE_CLOSED }),
};
const reopenCase: Operation = {
  label: '反结案',
  call: (ids) => postPayableBillBatchSettleCase({ ids, operate: CASE_NOT_CLOSED }),
};
const remove: Operation = {
  label: '删除',
  call: (ids) => postPayableBillBatchDelete({ ids }),
};

const sameAsFirst =
  (field: 'mainCompanyId' | 'settleAccountId' | 'businessType') =>
  (bill: PayableBill, _index: number, [first]: PayableBill[]) =>
    bill[field] === first[field];

const payTogether: Operation = {
  label: '申请付款',
  emptyText: '请至少选择一条数据',
  checks: [
    [sameAsFirst('mainCompanyId'), '请选择同一主体公司'],
    [sameAsFirst('settleAccountId'), '请选择同一结算对象'],
    [sameAsFirst('businessType'), '请选择同一来源单据类型'],
    [({ auditStatus }) => auditStatus === AUDITED, '请选择已审核的相关数据'],
  ],
  open: (bills) => applyForPayment(bills[0], bills),
};

const forOne = ({ auditStatus, confirmStatus, settleCaseStatus }: PayableBill) => [
  ...(auditStatus === ANTI_AUDIT ? [cancel] : []),
  confirmStatus === CONFIRMED ? unConfirm : confirm,
  auditStatus === ANTI_AUDIT ? audit : antiAudit,
  settleCaseStatus === CASE_NOT_CLOSED ? closeCase : reopenCase,
  remove,
];

const forSeveral = [confirm, unConfirm, audit, antiAudit, closeCase, reopenCase, cancel];

/** What can be done with bills. The platform decides whether their states allow it. */
export const billOperations: ListOperations<PayableBill> = {
  nameOf: ({ billNum }) => billNum,
  forRow: forOne,
  forSelection: (bills) => (bills.length === 1 ? forOne(bills[0]) : forSeveral),
  buttons: [audit, antiAudit, payTogether],
};
