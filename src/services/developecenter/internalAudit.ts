import { jsonBody, pathQuery } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

/** A review meeting. */
export type InternalAudit = {
  id: string;
  name?: string | null;
  code?: string | null;
  /**
   * 1 not audited, 2 to review, 3 voided, 4 confirmed, 5 closed, 6 under audit, 7 frozen,
   * 8 reviewed.
   */
  status: number;
  /** 1 by stars, 2 pass or reject. */
  internalAuditMethod: number;
  internalAuditTypeName?: string | null;
  productSourceDesc?: string | null;
  quantity?: number | null;
  productImgUrls?: string[] | null;
  auditTime?: string | null;
  auditorName?: string | null;
};

/** A sample in a meeting. Its id belongs to the meeting, not to the sample's archive. */
export type InternalAuditProduct = {
  id: string;
  productName?: string | null;
  productCode?: string | null;
  /** The average of the stars. */
  score?: number | null;
  passesQty?: number | null;
  notPassesQty?: number | null;
  /** Whether the signed-in user may review it, and has done so. */
  isAllowComment: boolean;
  currentIsAudit: boolean;
};

export type InternalAuditProductRow = InternalAuditProduct & {
  productImgUrl?: string | null;
  /** 1 to review, 2 reviewed. */
  status?: number | null;
};

export type InternalAuditProductDetail = InternalAuditProduct & {
  productImgUrls?: string[] | null;
  currentRanking?: number | null;
  brandName?: string | null;
  productCategoryName?: string | null;
  bandName?: string | null;
  yearName?: string | null;
  seasonName?: string | null;
  genderName?: string | null;
  seriesName?: string | null;
  designName?: string | null;
  costPrice?: number | null;
  tagPrice?: number | null;
  /** The names by their keys, here and in the next one. */
  skuColorInfos?: Record<string, string> | null;
  skuSizeInfos?: Record<string, string> | null;
  internalAuditResults?: InternalAuditResult[] | null;
};

type Comments<Text> = Record<
  | 'patternComment'
  | 'colorComment'
  | 'designComment'
  | 'technologyComment'
  | 'comprehensiveComment',
  Text
>;

/** One reviewer's review of a sample. */
export type InternalAuditResult = Partial<Comments<string | null>> & {
  internalAuditProductId: string;
  internalAuditorInfo?: { nickName?: string | null; avatarUrl?: string | null } | null;
  /** The review is the signed-in user's own. */
  isAllowComment: boolean;
  /** 1 to 5 stars, or 1 pass and 0 reject. */
  result?: number | null;
};

/** The signed-in user's review of a sample. Before there is one, only `internalAuditorCount` is set. */
export type OwnInternalAuditResult = Partial<Comments<string | null>> & {
  internalAuditProductId?: string | null;
  result?: number | null;
  /** How many have reviewed the sample. */
  internalAuditorCount?: number | null;
};

export type InternalAuditResultSave = Comments<string> & {
  internalAuditProductId: string;
  result: number;
};

export const postInternalAuditGetPaged = jsonBody<PagedQuery, PagedResult<InternalAudit>>(
  '/api/developecenter/internal-audit/get-paged',
);
export const postInternalAuditGetProductPaged = jsonBody<
  PagedQuery,
  PagedResult<InternalAuditProductRow>
>('/api/developecenter/internal-audit/get-product-paged');
export const getInternalAuditProductInternalAuditProductId = pathQuery<
  'internalAuditProductId',
  InternalAuditProductDetail
>('GET', '/api/developecenter/internal-audit/product/<internalAuditProductId>');
export const postInternalAuditResult = jsonBody<InternalAuditResultSave>(
  '/api/developecenter/internal-audit/result',
  { does: '评审' },
);
export const postInternalAuditModifyResult = jsonBody<InternalAuditResultSave>(
  '/api/developecenter/internal-audit/modify-result',
  { does: '评审' },
);
/** Despite its name the variable is the id of the sample in the meeting. */
export const getInternalAuditResultInternalAuditResultId = pathQuery<
  'internalAuditResultId',
  OwnInternalAuditResult
>('GET', '/api/developecenter/internal-audit/result/<internalAuditResultId>');
/** Deletes the signed-in user's review of the sample. */
export const deleteInternalAuditResultInternalAuditProductId = pathQuery<'internalAuditProductId'>(
  'DELETE',
  '/api/developecenter/internal-audit/result/<internalAuditProductId>',
  { does: '删除评审' },
);
export const getInternalAuditResultInternalAuditProductId = pathQuery<'internalAuditProductId'>(
  'GET',
  '/api/developecenter/internal-audit/result/<internalAuditProductId>',
);
export const deleteInternalAuditResultResultId = pathQuery<'resultId'>(
  'DELETE',
  '/api/developecenter/internal-audit/result/<resultId>',
);
export const getInternalAuditId = pathQuery<'id'>('GET', '/api/developecenter/internal-audit/<id>');
