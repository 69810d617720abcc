import { jsonBody, pathQuery } from '@/services/operation';
import type { Option, PagedQuery, PagedResult, StoredFile } from '@/services/types';

/**
 * What the checks of products, pre-production samples and samples have in common. The other two
 * stand with `preProductSampleQc` and `researchArchive`.
 */
export type QcOrder = {
  id: string;
  code: string;
  /** 1 not audited, 2 under review, 3 audited, 4 voided. */
  status: number;
  /** 1 from an order. What else there is depends on the kind of check. */
  originType: number;
  originTypeName?: string | null;
  supplierId?: string | null;
  supplierCode?: string | null;
  supplierName?: string | null;
  qcDate?: string | null;
  /** The agency that inspects. */
  qcSupplierId?: string | null;
  qcSupplierCode?: string | null;
  qcSupplierName?: string | null;
  qcManName?: string | null;
  qcStageName?: string | null;
  remark?: string | null;
  qcQualities?: QcQualityItem[] | null;
  qcSizes?: QcSizeValue[] | null;
  qcResultId?: string | null;
  qcResultName?: string | null;
  /** The JSON text of a list of paragraphs, or plain text. */
  suggest?: string | null;
  attachmentFileList?: StoredFile[] | null;
  creatorName?: string | null;
  creationTime?: string | null;
  lastModifierName?: string | null;
  lastModificationTime?: string | null;
};

/** An empty text once the input has been cleared. */
export type QcQuantity = number | '' | null;

/** The quantities of the style, of a colour (`skcCode`) or of a SKU. */
export type QcSkuLine = {
  id?: string;
  productId?: string | null;
  skcCode?: string | null;
  skuId?: string | null;
  qcQuantity?: QcQuantity;
  qualifiedQuantity?: QcQuantity;
  unqualifiedQuantity?: QcQuantity;
};

export type QcQualityItem = {
  id?: string;
  productQcId?: string | null;
  qcProjectGroupId?: string | null;
  qcProjectGroupName?: string | null;
  qcProjectId?: string | null;
  qcProjectName?: string | null;
  /** 1 qualified, 2 not. */
  qcQualifiedStatus: number;
  qcQualifiedStatusName?: string | null;
  unqualifiedQuantity?: QcQuantity;
  sampleQuantity?: QcQuantity;
  bigBadPoint?: QcQuantity;
  smallBadPoint?: QcQuantity;
  opinion?: string | null;
  remark?: string | null;
};

export type QcSizeValue = {
  /** The size in the size instruction, and the position it belongs to. */
  id: string;
  sizeDetailId: string;
  preProductSampleQcId?: string | null;
  measuredValue?: QcQuantity;
  /** What it should measure; in replies only. */
  sizeData?: number | string | null;
};

/** What every check is saved with. Without an id it is a new one. */
export type QcOrderSave = {
  id?: string;
  code?: string | null;
  /** A text if it was taken from the address of the page. */
  status: number | string;
  originType: number;
  supplierId?: string | null;
  qcDate: string;
  qcSupplierId?: string | null;
  remark?: string | null;
  qcSkus: QcSkuLine[];
  qcQualities: QcQualityItem[];
  qcSizes: QcSizeValue[];
  qcResultId?: string | null;
  suggest?: string | null;
  /** The ids of the files. */
  attachment?: string[];
};

export type QcOrderRow = {
  id: string;
  code: string;
  status: number;
  qcResultId?: string | null;
  qcResultName?: string | null;
  qcManName?: string | null;
  qcDate?: string | null;
  imgUrl?: string | null;
};

export type QcAuditResult = { successfulCount?: number | null };

type ProductQcChoices = {
  productId: string;
  /** Of the purchase order. */
  orderTypeName?: string | null;
  originOrderId?: string | null;
  qcStageId?: string | null;
  /** 1 all pieces, 2 some. */
  productQcType: number;
  /** Quantities by 1 style, 2 colour or 3 SKU. */
  productQcDimension: number;
  /** 1 counts unqualified pieces, 2 major and minor defects. */
  productQcMode: number;
};

/** The `originType` of a check is 1 purchase order or 4 other. */
export type ProductQcOrder = QcOrder &
  ProductQcChoices & {
    originOrderCode?: string | null;
    qcManId?: string | null;
    qcSkus?: QcSkuLine[] | null;
  };

export type ProductQcSave = QcOrderSave &
  ProductQcChoices & {
    originOrderCode?: Option | string | null;
    /** Empty without an inspector. */
    qcManId: string;
  };

export type ProductQcRow = QcOrderRow & {
  supplierName?: string | null;
  productQcModeName?: string | null;
  qcStageName?: string | null;
  productName?: string | null;
  productCode?: string | null;
  originOrderCode?: string | null;
  qcQuantity?: number | null;
  /** In percent. */
  qualifiedRate?: number | null;
};

export type ProductQcQuantityQuery = {
  productQcDimension?: number;
  productId: string;
  purchaseOrderId?: string;
  skcCodes?: string[];
  skuIds?: string[];
};

/** Of the style, of a colour or of a SKU, as the query's dimension asks. */
export type ProductQcQuantity = {
  productId?: string | null;
  skcCode?: string | null;
  skuId?: string | null;
  orderQuantity?: number | null;
  alreadyQcQuantity?: number | null;
};

export const getProductQcIdProductQcDetail = pathQuery<'id', ProductQcOrder>(
  'GET',
  '/api/productordercenter/product-qc/<id>/product-qc-detail',
);
export const postProductQcGetProductQcListPaged = jsonBody<PagedQuery, PagedResult<ProductQcRow>>(
  '/api/productordercenter/product-qc/get-product-qc-list-paged',
);
export const postProductQcGetProductQcQuantity = jsonBody<
  ProductQcQuantityQuery,
  ProductQcQuantity[]
>('/api/productordercenter/product-qc/get-product-qc-quantity');
/** Takes the ids of the checks, as the next three do. */
export const postProductQcProductQcApproval = jsonBody<string[], QcAuditResult>(
  '/api/productordercenter/product-qc/product-qc-approval',
  { does: '审核' },
);
export const postProductQcProductQcDeApproval = jsonBody<string[], QcAuditResult>(
  '/api/productordercenter/product-qc/product-qc-de-approval',
  { does: '反审核' },
);
export const postProductQcProductQcDelete = jsonBody<string[]>(
  '/api/productordercenter/product-qc/product-qc-delete',
  { does: '删除' },
);
export const postProductQcProductQcVoid = jsonBody<string[]>(
  '/api/productordercenter/product-qc/product-qc-void',
  { does: '作废' },
);
export const postProductQcSaveProductQc = jsonBody<ProductQcSave>(
  '/api/productordercenter/product-qc/save-product-qc',
  { does: '保存质检单' },
);
