import type {
  PayableBill,
  postPayableBillBatchAudit,
  postPayableBillBatchConfirm,
  postPayableBillBatchDelete,
  postPayableBillBatchSettleCase,
} from '@/services/financecenter/payableBill';
import type { postPayablePaymentModifyPayablePayment } from '@/services/financecenter/payablePayment';
import type { PagedQuery } from '@/services/types';

import { writeLog } from '../data/businessLogs';
import { payableBillsOf, sumsOf, toCents, type SampleBill } from '../data/payableBills';
import type { User } from '../data/people';
import { now } from '../data/sample';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Feature, type Sent } from '../platform';
import { found, moveOn } from '../records';

/** By the state that the bills are brought into. */
const audits = {
  1: { from: [2], refusal: '只能反审核已审核的对账单', log: '反审核了对账单' },
  2: { from: [1], refusal: '只能审核未审核的对账单', log: '审核了对账单' },
  3: { from: [1], refusal: '只能作废未审核的对账单', log: '作废了对账单' },
};

const unpaid = '只有已审核的对账单可以申请付款';

/** Bills of suppliers and their payment. */
export const payables: Feature = ({ data }) => {
  const chosen = ({ user, body: { ids } }: Call<{ ids: string[] }>) =>
    ids.map((billId) => found(payableBillsOf(data, user), billId, '对账单'));

  const note = (user: User, bills: SampleBill[], log: string) => {
    for (const bill of bills) {
      bill.lastModifierName = user.nickName;
      bill.lastModificationTime = now();
      writeLog(data, bill.id, user, log);
    }
  };

  return {
    'POST /api/financecenter/payable-bill/page-query-payable-bill': ({
      user,
      body,
    }: Call<PagedQuery>) => {
      const page = pagedList(payableBillsOf(data, user), body, {
        // The filter knows closed bills by another number.
        AuditStatus: ({ auditStatus }, value) =>
          auditStatus === (value === '5' ? 7 : Number(value)),
      });
      return { ...page, items: page.items.map(withoutLines) };
    },
    'GET /api/financecenter/payable-bill/<id>/payable-bill-detail': ({ user, params }) => {
      const { labels, ...bill } = withoutLines(
        found(payableBillsOf(data, user), params.id, '对账单'),
      );
      return bill;
    },
    'POST /api/financecenter/payable-bill/get-payable-bill-by-num': ({
      user,
      body,
    }: Call<string[]>) => ({
      billSkuCollects: body.flatMap((billNum) => {
        const bill = payableBillsOf(data, user).find((one) => one.billNum === billNum);
        return bill?.lines ?? refuse(404, '对账单不存在');
      }),
    }),

    'POST /api/financecenter/payable-bill/batch-confirm': (
      call: Call<Sent<typeof postPayableBillBatchConfirm>>,
    ) => {
      const { operate } = call.body;
      const bills = chosen(call);
      const refusal = operate === 2 ? '包含已确认的对账单' : '包含未确认的对账单';
      moveOn(bills, 'confirmStatus', [3 - operate], operate, refusal);
      note(call.user, bills, operate === 2 ? '确认了对账单' : '反确认了对账单');
    },
    'POST /api/financecenter/payable-bill/batch-audit': (
      call: Call<Sent<typeof postPayableBillBatchAudit>>,
    ) => {
      const { operate } = call.body;
      const { from, refusal, log } = audits[operate];
      const bills = chosen(call);
      moveOn(bills, 'auditStatus', from, operate, refusal);
      for (const bill of bills) bill.auditTime = operate === 2 ? now() : null;
      note(call.user, bills, log);
    },
    'POST /api/financecenter/payable-bill/batch-settle-case': (
      call: Call<Sent<typeof postPayableBillBatchSettleCase>>,
    ) => {
      const isClosing = call.body.operate === 2;
      const bills = chosen(call);
      if (isClosing) moveOn(bills, 'auditStatus', [2], 7, '只能结案已审核的对账单');
      else moveOn(bills, 'auditStatus', [7], 2, '只能反结案已结案的对账单');
      for (const bill of bills) bill.settleCaseStatus = call.body.operate;
      note(call.user, bills, isClosing ? '结案了对账单' : '反结案了对账单');
    },
    'POST /api/financecenter/payable-bill/batch-delete': (
      call: Call<Sent<typeof postPayableBillBatchDelete>>,
    ) => {
      const bills = chosen(call);
      if (!bills.every(({ auditStatus }) => auditStatus === 1 || auditStatus === 3)) {
        refuse(400, '只能删除未审核或已作废的对账单');
      }
      const all = payableBillsOf(data, call.user);
      for (const bill of bills) all.splice(all.indexOf(bill), 1);
    },

    /** A payment is made at once, where a real platform would have it approved first. */
    'POST /api/financecenter/payable-payment/modify-payable-payment': ({
      user,
      body: { payablePaymentBills: shares, settleAccountId, payablePaymentInfo },
    }: Call<Sent<typeof postPayablePaymentModifyPayablePayment>>) => {
      const numbers = new Set(shares.map(({ sourceNum }) => sourceNum));
      const bills = payableBillsOf(data, user).filter(({ billNum }) => numbers.has(billNum));
      if (bills.length === 0 || bills.length < numbers.size) refuse(404, '对账单不存在');
      if (!bills.every(({ auditStatus }) => auditStatus === 2)) refuse(400, unpaid);
      if (!bills.every((bill) => bill.settleAccountId === settleAccountId)) {
        refuse(400, '对账单的结算对象不一致');
      }
      for (const bill of bills) {
        const own = shares.filter(({ sourceNum }) => sourceNum === bill.billNum);
        bill.lines.forEach((line, i) => {
          const share = Number(own[i]?.paymentAmount) || 0;
          line.paidAmount = toCents((line.paidAmount ?? 0) + share);
          line.unPaidAmount = toCents((line.unPaidAmount ?? 0) - share);
        });
        const before = bill.paidAmount ?? 0;
        Object.assign(bill, sumsOf(bill.lines));
        const paid = toCents((bill.paidAmount ?? 0) - before).toFixed(2);
        note(user, [bill], `申请付款${paid}元至账户${payablePaymentInfo.bankAccountNum}`);
      }
    },
  };
};

const withoutLines = ({ lines, ...bill }: SampleBill): PayableBill => bill;
