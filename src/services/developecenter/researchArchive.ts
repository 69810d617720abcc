import { jsonBody, pathQuery } from '@/services/operation';
import type { QcInstructionFlags } from '@/services/productordercenter/preProductSampleQc';
import type {
  QcAuditResult,
  QcOrder,
  QcOrderRow,
  QcOrderSave,
  QcSkuLine,
} from '@/services/productordercenter/productQc';
import type { Option, PagedQuery, PagedResult, StoredFile } from '@/services/types';

import type { OwnedFile } from './product';

/** The archive of a sample. */
export type ResearchArchiveRecord = {
  id: string;
  sampleCode?: string | null;
  sampleName?: string | null;
  supplierId?: string | null;
  supplierName?: string | null;
  supplierArtNo?: string | null;
  /** 1 once it is in bulk production, 0 before. */
  researchArchiveState?: number | null;
  researchArchiveStateDescription?: string | null;
  /** 1 enabled, 0 disabled. */
  isEnable?: number | null;
  imgUrl?: string | null;
  creationTime?: string | null;
  sourceName?: string | null;
  brandName?: string | null;
  yearName?: string | null;
  seasonName?: string | null;
  bandName?: string | null;
  followManName?: string | null;
  designGroupName?: string | null;
  designName?: string | null;
  sex?: string | null;
  unitName?: string | null;
  marketTime?: string | null;
  associatedArchives?: string | null;
  theme?: string | null;
  patternInfoName?: string | null;
  styleInfoName?: string | null;
  profileInfoName?: string | null;
  seriesInfoName?: string | null;
  costPrice?: number | null;
  tagPrice?: number | null;
  retailPrice?: number | null;
  standardRuleName?: string | null;
  safeLevelName?: string | null;
  fabricTypeName?: string | null;
  sampleGrade?: string | null;
  linkUrl?: string | null;
  component?: string | null;
  sellingPoint?: string | null;
  remark?: string | null;
};

export type ResearchArchiveDetail = ResearchArchiveRecord & {
  files?: OwnedFile[] | null;
  researchArchiveSkcs?: ResearchArchiveSkc[] | null;
  researchArchiveSkus?: ResearchArchiveSku[] | null;
  sizes?: ResearchArchiveSize[] | null;
};

/** A colour of the sample. */
export type ResearchArchiveSkc = {
  id: string;
  colorCode: string;
  colorName: string;
  imgUrl?: string | null;
};

export type ResearchArchiveSku = {
  id: string;
  skuCode?: string | null;
  colorCode: string;
  colorName?: string | null;
  sizeCode?: string | null;
  sizeName?: string | null;
  shapeCode?: string | null;
  shapeName?: string | null;
  qty?: number | null;
  /** 1 enabled, 0 disabled. */
  isEnable?: number | null;
  costPrice?: number | null;
  tagPrice?: number | null;
  price?: number | null;
  weight?: number | null;
  /** The unit of the weight, as text. */
  unitId?: string | null;
};

/** `isCheck` tells whether the sample is made in this size. */
export type ResearchArchiveSize = { sizeId: string; sizeName: string; isCheck?: boolean | null };

export type ResearchArchiveProcess = {
  id: string;
  processName?: string | null;
  processCategoryName?: string | null;
  processPosition?: string | null;
  /** 1 enabled, 0 disabled. */
  isEnable?: number | null;
  imageFile?: StoredFile | null;
  supplierName?: string | null;
  price?: number | null;
  /** A fraction: 0.13 for 13 %. */
  taxRateValue?: number | string | null;
  taxPrice?: number | null;
  extraCosts?: number | null;
  remark?: string | null;
};

/** The quality check of a sample. Its `originType` is 1 proofing order or 2 other. */
export type SampleQcOrder = QcOrder &
  QcInstructionFlags & {
    proofingOrderId?: string | null;
    proofingOrderCode?: string | null;
    researchArchiveId: string;
    templateTypeName?: string | null;
    qcSkus?: SampleQcSkuLine[] | null;
  };

type SampleQcSkuLine = QcSkuLine & {
  colorCode?: string | null;
  sizeCode?: string | null;
  shapeCode?: string | null;
};

export type SampleQcSave = QcOrderSave &
  QcInstructionFlags & {
    proofingOrderId?: string | null;
    proofingCode?: Option | null;
    researchArchiveId: string;
    templateType?: string | null;
  };

export type SampleQcRow = QcOrderRow & {
  /** Not every platform sends it. */
  qcQuantity?: number | null;
  qualifiedQuantity?: number | null;
  /** In percent. */
  qualifiedRate?: number | null;
  researchArchiveName?: string | null;
  researchArchiveCode?: string | null;
  supplierCode?: string | null;
  supplierName?: string | null;
};

export const getResearchArchiveIdResearchArchiveDetail = pathQuery<'id', ResearchArchiveDetail>(
  'GET',
  '/api/developecenter/research-archive/<id>/research-archive-detail',
);
export const getResearchArchiveProcessListResearchArchiveId = pathQuery<
  'researchArchiveId',
  { processList?: ResearchArchiveProcess[] | null }
>('GET', '/api/developecenter/research-archive/process-list/<researchArchiveId>');
export const getResearchArchiveSkuListResearchArchiveId = pathQuery<'researchArchiveId'>(
  'GET',
  '/api/developecenter/research-archive/sku-list/<researchArchiveId>',
);
export const postResearchArchivePageQueryResearchArchive = jsonBody<
  PagedQuery,
  PagedResult<ResearchArchiveRecord>
>('/api/developecenter/research-archive/page-query-research-archive');

export const getResearchArchiveIdResearchArchiveQcDetail = pathQuery<'id', SampleQcOrder>(
  'GET',
  '/api/developecenter/research-archive/<id>/research-archive-qc-detail',
);
export const postResearchArchiveGetResearchArchiveQcListPaged = jsonBody<
  PagedQuery,
  PagedResult<SampleQcRow>
>('/api/developecenter/research-archive/get-research-archive-qc-list-paged');
/** Takes the ids of the checks, as the next three do. */
export const postResearchArchiveResearchArchiveQcApproval = jsonBody<string[], QcAuditResult>(
  '/api/developecenter/research-archive/research-archive-qc-approval',
  { does: '审核' },
);
export const postResearchArchiveResearchArchiveQcDeApproval = jsonBody<string[], QcAuditResult>(
  '/api/developecenter/research-archive/research-archive-qc-de-approval',
  { does: '反审核' },
);
export const postResearchArchiveResearchArchiveQcVoid = jsonBody<string[]>(
  '/api/developecenter/research-archive/research-archive-qc-void',
  { does: '作废' },
);
export const postResearchArchiveResearchArchiveQcDelete = jsonBody<string[]>(
  '/api/developecenter/research-archive/research-archive-qc-delete',
  { does: '删除' },
);
export const postResearchArchiveSaveResearchArchiveQc = jsonBody<SampleQcSave>(
  '/api/developecenter/research-archive/save-research-archive-qc',
  { does: '保存质检单' },
);
