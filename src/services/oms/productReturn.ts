import { jsonBody, pathQuery, pathQueryJson, query } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

export type ProductReturnSku = {
  sku: string;
  colorName: string | null;
  size: string | null;
  shape: string | null;
  unitPriceIncludeRate: number | null;
  returnQuantity: number | null;
  returnAmount: number | null;
  remark: string | null;
};

export type ProductReturnProduct = {
  id: string;
  productCode: string;
  productName: string;
  productImgurl: string | null;
  purchaseOrderNo?: string | null;
  isDelay: boolean;
  returnQuantity: number | null;
  /** In yuan. */
  returnAmount: number | null;
  skuInfos?: ProductReturnSku[] | null;
};

/** Goods that a customer sends back to the supplier. */
export type ProductReturnRecord = {
  id: string;
  /** 1 to be sent, 2 on its way, 3 exception reported, 4 done; perhaps as a text. */
  status: number | string;
  refundOrderNo: string | null;
  warehouseOutOrderNo?: string | null;
  originator: string | null;
  returnQuantity: number | null;
  /** The courier. */
  shipperCode: string | null;
  shipperName: string | null;
  expressNumber: string | null;
  contactNumber: string | null;
  releaseWarehouse: string | null;
  customerName: string | null;
  buyer: string | null;
  creationTime: string | null;
  remark: string | null;
  productInfos?: ProductReturnProduct[] | null;
};

/** The conditions are plain fields here: no `filterQuery`, no `fuzzyQuery`. */
export type ProductReturnQuery = PagedQuery & {
  /** "1" to "4", as a text. */
  status?: string;
  searchKey?: string;
};

export type ReturnException = {
  /** The product's entry in the return. */
  productInfoId: string;
  quantity: number;
  /** 1 quality, 2 quantity, 3 other. */
  exceptionType: number;
  reason?: string;
  filePaths: string[];
};

// `data: false` in the reply to a change means that it was not made. The request client rejects such a reply.

export const getProductReturn = query<{ productReturnId: string }, ProductReturnRecord>(
  'GET',
  '/api/oms/product-return',
  { oms: true },
);
export const getProductReturnId = pathQuery<'id'>('GET', '/api/oms/product-return/<id>');
export const postProductReturn = jsonBody('/api/oms/product-return', { oms: true });
export const postProductReturnConfirmReceiptProductReturnId = pathQuery<'productReturnId'>(
  'POST',
  '/api/oms/product-return/confirm-receipt/<productReturnId>',
  { oms: true, does: '确认收货' },
);
export const postProductReturnIdConfirmReceipt = pathQuery<'id'>(
  'POST',
  '/api/oms/product-return/<id>/confirm-receipt',
  { does: '确认收货' },
);
export const postProductReturnIdSaveReturnReportException = pathQueryJson<'id', unknown>(
  '/api/oms/product-return/<id>/save-return-report-exception',
);
export const postProductReturnQuery = jsonBody<
  ProductReturnQuery,
  PagedResult<ProductReturnRecord>
>('/api/oms/product-return/query', { oms: true });
export const postProductReturnRemindProductReturnId = pathQuery<'productReturnId', void>(
  'POST',
  '/api/oms/product-return/remind/<productReturnId>',
  { oms: true, does: '提醒退货' },
);
export const postProductReturnRevokeReturnReportExceptionProductReturnId =
  pathQuery<'productReturnId'>(
    'POST',
    '/api/oms/product-return/revoke-return-report-exception/<productReturnId>',
    { oms: true, does: '撤销异常' },
  );
export const postProductReturnSaveReturnReportException = jsonBody<{
  productReturnId: string;
  exceptions: ReturnException[];
}>('/api/oms/product-return/save-return-report-exception', { oms: true, does: '汇报异常' });
export const putProductReturn = jsonBody('/api/oms/product-return', { method: 'PUT', oms: true });
