import { jsonBody, pathQuery } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

import type { QcAuditResult, QcOrder, QcOrderRow, QcOrderSave, QcSkuLine } from './productQc';

/** What checks of samples add: whether the making of the sample followed the instructions. */
export type QcInstructionFlags = {
  bOMQualified: boolean;
  cuttingRequirementQualified: boolean;
  subsequentProcessQualified: boolean;
  otherTechnologyQualified: boolean;
};

/** The `originType` of a check is 1 purchase order or 4 other. */
export type PreProductSampleQcOrder = QcOrder &
  QcInstructionFlags & {
    purchaseOrderId?: string | null;
    purchaseOrderCode?: string | null;
    originOrderCode?: string | null;
    productId: string;
    orderTypeName?: string | null;
    /** In percent. */
    qualifiedRate?: number | null;
    qcSkus?: PreProductSampleQcSkuLine[] | null;
  };

type PreProductSampleQcSkuLine = QcSkuLine & {
  productColorCode?: string | null;
  productSizeCode?: string | null;
  productShapeCode?: string | null;
};

export type PreProductSampleQcSave = QcOrderSave &
  QcInstructionFlags & {
    purchaseOrderId?: string;
    productId: string;
    orderTypeName?: string | null;
  };

export type PreProductSampleQcRow = QcOrderRow & {
  /** Not every platform sends it. */
  qcQuantity?: number | null;
  qualifiedQuantity?: number | null;
  productName?: string | null;
  productCode?: string | null;
  purchaseOrderCode?: string | null;
};

export const getPreProductSampleQcIdPreProductSampleQcDetail = pathQuery<
  'id',
  PreProductSampleQcOrder
>('GET', '/api/productordercenter/pre-product-sample-qc/<id>/pre-product-sample-qc-detail');
export const postPreProductSampleQcGetPreProductSampleQcListPaged = jsonBody<
  PagedQuery,
  PagedResult<PreProductSampleQcRow>
>('/api/productordercenter/pre-product-sample-qc/get-pre-product-sample-qc-list-paged');
/** Takes the ids of the checks, as the next three do. */
export const postPreProductSampleQcPreProductSampleQcApproval = jsonBody<string[], QcAuditResult>(
  '/api/productordercenter/pre-product-sample-qc/pre-product-sample-qc-approval',
  { does: '审核' },
);
export const postPreProductSampleQcPreProductSampleQcDeApproval = jsonBody<string[], QcAuditResult>(
  '/api/productordercenter/pre-product-sample-qc/pre-product-sample-qc-de-approval',
  { does: '反审核' },
);
export const postPreProductSampleQcPreProductSampleQcDelete = jsonBody<string[]>(
  '/api/productordercenter/pre-product-sample-qc/pre-product-sample-qc-delete',
  { does: '删除' },
);
export const postPreProductSampleQcPreProductSampleQcVoid = jsonBody<string[]>(
  '/api/productordercenter/pre-product-sample-qc/pre-product-sample-qc-void',
  { does: '作废' },
);
export const postPreProductSampleQcSavePreProductSampleQc = jsonBody<PreProductSampleQcSave>(
  '/api/productordercenter/pre-product-sample-qc/save-pre-product-sample-qc',
  { does: '保存质检单' },
);
