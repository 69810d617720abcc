import { jsonBody, pathQuery, query } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

export type FinancialReconciliationSku = {
  productName: string | null;
  productCode: string | null;
  productImgUrl: string | null;
  /** In lines by order: how many rows share this row's style cell, 0 where a row above covers it. */
  rowSpan?: number | null;
  skuCode: string | null;
  colorCode: string | null;
  colorName: string | null;
  sizeCode: string | null;
  sizeName: string | null;
  purchaseQuantity: number | null;
  averagePrice: number | null;
  /** Taken into the customer's stock. */
  storageQuantity: number | null;
  storageAmount: number | null;
  /** Taken back out of it. */
  outboundQuantity: number | null;
  outboundAmount: number | null;
  netIncomingQuantity: number | null;
  netAmountBroughtIntoStorage: number | null;
};

export type OtherExpense = {
  /** 1 deduction, 2 addition. */
  costType: number | null;
  productName: string | null;
  productCode: string | null;
  productImgUrl: string | null;
  costCategory: string | null;
  quantity: number | null;
  unitPriceIncludingTax: number | null;
  payableAmount: number | null;
};

/** The lines of one source order. */
export type FinancialReconciliationSub = {
  srcOrderCode: string;
  billPayableAmount: number | null;
  financialReconciliationSkuList?: FinancialReconciliationSku[] | null;
  otherExpensesList?: OtherExpense[] | null;
};

/** The lines of one style. */
export type FinancialReconciliationProduct = {
  productCode: string;
  payableMey: number | null;
  financialReconciliationSkus?: FinancialReconciliationSku[] | null;
  otherExpensesList?: OtherExpense[] | null;
};

export type InvoiceInfoDetail = {
  invoiceCode?: string | null;
  invoiceNumber?: string | null;
  cargoName?: string | null;
  specDesc?: string | null;
  unit?: string | null;
  qty?: number | null;
  price?: number | null;
  totalMey?: number | null;
  /** The rate of the tax. In a recognised invoice line, `tax` is the amount. */
  tax?: number | null;
  taxAmount?: number | null;
};

export type InvoiceInfoRelation = {
  /** 3 for a statement. */
  orderType: number;
  srcOrderId: string;
};

type InvoiceHead = {
  invoiceNumber: string;
  invoiceDate: string;
  purchaserTaxNumber: string;
  purchaserBankAccountInfo: string;
  invoiceAmountPreTax: number;
  invoiceTax: number;
  totalAmount: number;
};

type InvoiceRest = {
  invoiceCode?: string | null;
  /** The courier by name; `expressCode` is its code. */
  expressCompany?: string | null;
  expressNumber?: string | null;
  expressCode?: string | null;
  /** The pictures' addresses and, in the same order, their ids. */
  filePaths?: string[] | null;
  fileIds?: string[] | null;
  invoiceInfoDetails?: InvoiceInfoDetail[] | null;
  invoiceInfoRelations?: InvoiceInfoRelation[] | null;
};

export type StatementInvoice = { id: string; purchaserName: string | null } & {
  [Field in keyof InvoiceHead]: InvoiceHead[Field] | null;
} & InvoiceRest;

/** Without an id the invoice is new. Whatever else a stored invoice holds goes back with it. */
export type StatementInvoiceSaveRequest = { id?: string } & InvoiceHead & InvoiceRest;

/** What a customer owes the supplier for a period. */
export type FinancialReconciliationStatement = {
  id: string;
  code: string;
  reconciliationName: string | null;
  settleAccountFullName: string | null;
  creationTime: string | null;
  purchaseOrderNo?: string | null;
  /** 1 not reconciled, 2 reconciled, 3 anomaly declared, 4 void. */
  financialReconciliationStatus: number;
  /** 1 unpaid, 2 partly paid, 3 paid. */
  paymentStatus?: number | null;
  payableAmount: number | null;
  paidAmount: number | null;
  unPaidAmount: number | null;
  /** Goods that went into the customer's stock, and goods that came back out of it. */
  storageAmount?: number | null;
  outboundAmount?: number | null;
  otherReceivablesAmount?: number | null;
  advancePayment?: number | null;
  remark: string | null;
  financialReconciliationSubs?: FinancialReconciliationSub[] | null;
  financialReconciliationProductList?: FinancialReconciliationProduct[] | null;
  invoices?: StatementInvoice[] | null;
};

export type StatementPageQuery = Pick<PagedQuery, 'pageIndex' | 'pageSize' | 'sorting'> & {
  /** The customer's name, in spite of what the field is called. */
  settlementObjectType?: string;
  financialReconciliationStatus?: number;
  paymentStatus?: number;
  searchKey?: string;
};

export type StatementAnomalyReport = {
  /** The statement. */
  orderId: string;
  orderModule: '3';
  /** "1" quantities, "2" amounts, "3" other. */
  operationContent: string;
  exceptionDescription: string;
  filePaths?: string[];
  fileIds?: string[];
};

export const getFinancialReconciliationFinancialReconciliation = query<
  { id: string },
  FinancialReconciliationStatement
>('GET', '/api/oms/financial-reconciliation/financial-reconciliation', { oms: true });
/** `srcOrderIds` is the id of the invoice's statement. */
export const getFinancialReconciliationInvoice = query<
  { id: string; srcOrderIds: string },
  StatementInvoice
>('GET', '/api/oms/financial-reconciliation/invoice', { oms: true });
export const postFinancialReconciliationBatchConfirmReconciliation = jsonBody<
  { ids: string[] },
  void
>('/api/oms/financial-reconciliation/batch-confirm-reconciliation', {
  oms: true,
  does: '确认对账',
});
/** `id` is the statement's. */
export const postFinancialReconciliationBatchInvoiceDelete = jsonBody<
  { id: string; invoiceIds: string[] },
  void
>('/api/oms/financial-reconciliation/batch-invoice-delete', { oms: true, does: '删除发票' });
export const postFinancialReconciliationFinancialReconciliationSave = jsonBody(
  '/api/oms/financial-reconciliation/financial-reconciliation-save',
  { oms: true },
);
export const postFinancialReconciliationFinancialReconciliationSaveOpenPlatform = jsonBody(
  '/api/oms/financial-reconciliation/financial-reconciliation-save-open-platform',
  { oms: true },
);
export const postFinancialReconciliationIdConfirmReconciliation = pathQuery<'id'>(
  'POST',
  '/api/oms/financial-reconciliation/<id>/confirm-reconciliation',
  { oms: true },
);
export const postFinancialReconciliationIdInvoiceDelete = pathQuery<'id'>(
  'POST',
  '/api/oms/financial-reconciliation/<id>/invoice-delete',
  { oms: true },
);
export const postFinancialReconciliationIdReconciliationDelete = pathQuery<'id'>(
  'POST',
  '/api/oms/financial-reconciliation/<id>/reconciliation-delete',
  { oms: true },
);
export const postFinancialReconciliationIdUndoReconciliation = pathQuery<'id', void>(
  'POST',
  '/api/oms/financial-reconciliation/<id>/undo-reconciliation',
  { oms: true, does: '撤销对账' },
);
/** `data: false` in the reply means that the invoice was not saved. The request client rejects such a reply. */
export const postFinancialReconciliationInvoiceSave = jsonBody<StatementInvoiceSaveRequest>(
  '/api/oms/financial-reconciliation/invoice-save',
  { oms: true, does: '保存发票' },
);
export const postFinancialReconciliationQueryPagedFinancialReconciliation = jsonBody<
  StatementPageQuery,
  { financialReconciliationSubList?: PagedResult<FinancialReconciliationStatement> | null }
>('/api/oms/financial-reconciliation/query-paged-financial-reconciliation', { oms: true });
export const postFinancialReconciliationReportAnAnomaly = jsonBody<StatementAnomalyReport, void>(
  '/api/oms/financial-reconciliation/report-an-anomaly',
  { oms: true, does: '申报异常' },
);
/** `operationId` is the id of the declaration. */
export const postFinancialReconciliationRevocationException = jsonBody<
  { financialReconciliationId: string; operationId: string },
  void
>('/api/oms/financial-reconciliation/revocation-exception', { oms: true, does: '撤销申报' });
