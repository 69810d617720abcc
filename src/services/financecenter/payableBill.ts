import { jsonBody, pathQuery } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

type Amounts = {
  billPayableAmount?: number | null;
  paidAmount?: number | null;
  prePaidAmount?: number | null;
  unPaidAmount?: number | null;
};

/** What is owed to one supplier for a set of business documents. */
export type PayableBill = Amounts & {
  id: string;
  billNum: string;
  billName?: string | null;
  /** The company that pays. */
  mainCompanyId?: string | null;
  mainCompanyName?: string | null;
  /** The supplier that is paid. */
  settleAccountId?: string | null;
  settleAccountCode?: string | null;
  settleAccountName?: string | null;
  settleAccountFullName?: string | null;
  /** 1 products, 2 materials. */
  businessType?: number | null;
  accountingDate?: string | null;
  auditTime?: string | null;
  /** 1 not audited, 2 audited, 3 voided, 4 frozen, 5 closed, 6 under review. */
  auditStatus?: number | null;
  /** 1 not confirmed, 2 confirmed. */
  confirmStatus?: number | null;
  /** 1 open, 2 closed. */
  settleCaseStatus?: number | null;
  settleModeName?: string | null;
  /** In the rows of the list only. */
  labels?: BillLabel[] | null;
  creatorName?: string | null;
  creationTime?: string | null;
  lastModifierName?: string | null;
  lastModificationTime?: string | null;
};

export type BillLabel = {
  id: string;
  name: string;
  /** The name of a colour, or a colour. */
  rgb: string;
};

/** One style of a bill. */
export type PayableBillLine = Amounts & {
  id: string;
  billNum: string;
  attachmentUrl?: string | null;
  brandName?: string | null;
  productCode?: string | null;
  productName?: string | null;
  businessOrderNum?: string | null;
  /** 1 products, 2 materials. */
  businessType?: number | null;
  payableOrderNum?: string | null;
  unitPrice?: number | null;
  /** Received less returned, as a quantity and as an amount. */
  storageQuantity?: number | null;
  storageAmount?: number | null;
  otherPayableAmount?: number | null;
};

/** Brings the bills into the state `operate`, numbered as in the bill. */
type Batch<State> = { ids: string[]; operate: State };

export const postPayableBillPageQueryPayableBill = jsonBody<PagedQuery, PagedResult<PayableBill>>(
  '/api/financecenter/payable-bill/page-query-payable-bill',
);
export const getPayableBillIdPayableBillDetail = pathQuery<'id', PayableBill>(
  'GET',
  '/api/financecenter/payable-bill/<id>/payable-bill-detail',
);
/** Takes the numbers of the bills. */
export const postPayableBillGetPayableBillByNum = jsonBody<
  string[],
  { billSkuCollects?: PayableBillLine[] | null }
>('/api/financecenter/payable-bill/get-payable-bill-by-num');
export const postPayableBillGetPayableBillBySkuId = jsonBody<string[]>(
  '/api/financecenter/payable-bill/get-payable-bill-by-sku-id',
);
export const postPayableBillBatchConfirm = jsonBody<Batch<1 | 2>>(
  '/api/financecenter/payable-bill/batch-confirm',
  { does: '确认' },
);
export const postPayableBillBatchAudit = jsonBody<Batch<1 | 2 | 3>>(
  '/api/financecenter/payable-bill/batch-audit',
  { does: '审核' },
);
export const postPayableBillBatchSettleCase = jsonBody<Batch<1 | 2>>(
  '/api/financecenter/payable-bill/batch-settle-case',
  { does: '结案' },
);
export const postPayableBillBatchDelete = jsonBody<{ ids: string[] }>(
  '/api/financecenter/payable-bill/batch-delete',
  { does: '删除' },
);
