import type { ListOperation, ListOperations } from '@/components/BaseList/listOperations';
import {
  postPayableBillBatchAudit,
  postPayableBillBatchConfirm,
  postPayableBillBatchDelete,
  postPayableBillBatchSettleCase,
  type PayableBill,
} from '@/services/financecenter/payableBill';
import type { RequestOptions } from '@/utils/request';

import { applyForPayment } from './payableStore';
import { BILL_AUDIT_STATUS, BILL_CONFIRM_STATUS_ENUM, SETTLE_CASE_STATUS_ENUM } from './status';

type Operation = ListOperation<PayableBill>;

const { ANTI_AUDIT, AUDITED, CANCEL } = BILL_AUDIT_STATUS;
const { UNCONFIRMED, CONFIRMED } = BILL_CONFIRM_STATUS_ENUM;
const { CASE_NOT_CLOSED, CASE_CLOSED } = SETTLE_CASE_STATUS_ENUM;

/** A tap on one of these sets a state of the bills. */
const setTo = <State>(
  label: string,
  ask: (bills: { ids: string[]; operate: State }, options: RequestOptions) => Promise<unknown>,
  operate: State,
): Operation => ({ label, call: (ids) => ask({ ids, operate }, { does: label }) });

const confirm = setTo('确认', postPayableBillBatchConfirm, CONFIRMED);
const unConfirm = setTo('反确认', postPayableBillBatchConfirm, UNCONFIRMED);
export const audit = setTo('审核', postPayableBillBatchAudit, AUDITED);
const antiAudit = setTo('反审核', postPayableBillBatchAudit, ANTI_AUDIT);
const cancel = setTo('作废', postPayableBillBatchAudit, CANCEL);
const closeCase = setTo('结案', postPayableBillBatchSettleCase, CASE_CLOSED);
const reopenCase = setTo('反结案', postPayableBillBatchSettleCase, CASE_NOT_CLOSED);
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
