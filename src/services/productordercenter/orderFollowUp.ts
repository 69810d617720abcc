import { jsonBody, pathQuery } from '@/services/operation';
import type { PagedQuery, PagedResult, StoredFile } from '@/services/types';
import type { ApiResponse } from '@/utils/request';

export type OrderFollowUpRow = {
  followUpId: string;
  supplierFullName?: string | null;
  orderCode?: string | null;
  imgUrl?: string | null;
  productName?: string | null;
  productCode?: string | null;
  purchaseMans?: string[] | null;
  orderMakeDate?: string | null;
  orderProgressInfos?: OrderProgressInfo[] | null;
  currentProductionPlanId?: string | null;
  currentNodeId?: string | null;
  nodeId?: string | null;
  nodeName?: string | null;
};

export type OrderProgressInfo = {
  nodeId?: string | null;
  nodeName?: string | null;
  /** 5 finished. */
  nodeStatus?: number | null;
  /** In percent. */
  progress?: number | null;
  reportNumber?: number | null;
};

export type OrderFollowUpDetail = {
  productInfo?: {
    productImageUrl?: string | null;
    productName?: string | null;
    productCode?: string | null;
  } | null;
  startNodeInfo?: {
    nodeName?: string | null;
    nodeStatus?: number | null;
    purchaseNum?: number | null;
    deliverTime?: string | null;
  } | null;
  followUpInfos?: FollowUpInfo[] | null;
  finishNodeInfo?: {
    nodeName?: string | null;
    nodeStatus?: number | null;
    finishTime?: string | null;
    finishDeliverTime?: string | null;
  } | null;
};

/** A node of the production. */
export type FollowUpInfo = {
  /** What other operations call the production plan. */
  id: string;
  nodeId: string;
  nodeName: string | null;
  /** 5 finished. */
  nodeStatus?: number | null;
  /** 0 no quantity, 1 and 3 by SKU, 2 and 4 in total, 5 and 7 by colour, 6 a scanned code. */
  reportMethod: number;
  reportNumber?: number | null;
  /** A fraction. */
  process?: number | null;
  planBeginTime?: string | null;
  planEndTime?: string | null;
  actualBeginTime?: string | null;
  actualEndTime?: string | null;
};

export type FollowUpReportRecord = {
  id: string;
  reportTime?: string | null;
  reportMan?: string | null;
  /** The report finished the node. */
  isFinish?: boolean | null;
  remark?: string | null;
  attachments?: StoredFile[] | null;
  reportMethod: number;
  reportRecordSubs?: FollowUpReportSub[] | null;
};

export type FollowUpReportSub = {
  id: string;
  number?: number | null;
  productColorName?: string | null;
  productSizeName?: string | null;
  productShapeName?: string | null;
};

export type ReportSkuInfo = {
  id: string;
  skuId: string;
  skuCode: string;
  productColorId: string;
  productColorCode: string | null;
  productColorName: string | null;
  productSizeCode: string | null;
  productSizeName: string | null;
  productShapeCode?: string | null;
  productShapeName?: string | null;
  /** What the quantities by colour refer to. */
  colorCode?: string | null;
  /** An empty text once the input has been cleared. */
  number?: number | string | null;
};

type ReportNumberQuery = {
  followUpId: string;
  productionPlanId: string;
  /** 1 purchased, 2 cut, 3 reported at the node before. */
  numberSource: number;
};

export type ReportNumber = {
  reportMethod: number;
  totalNumber?: number | string | null;
  skcSummaries?: { colorCode: string; number: number | string }[] | null;
  skuSummaries?: { skuId: string; number: number | string }[] | null;
};

export type ReportLine = {
  id: string;
  skuId: string;
  skuCode: string;
  colorId: string;
  colorCode: string | null;
  number: number;
};

export type ProgressReport = {
  orderFollowUpId: string;
  productionPlanId: string;
  nodeId: string;
  reportMethod: number;
  /** 1 finishes the node. */
  isFinish: number;
  remark?: string;
  reportTime?: string;
  reportByDetailNumber: ReportLine[];
  number?: number;
  numberSource?: number;
  scanCode?: string;
  fileIds: string[];
};

export const getOrderFollowUpOrderFollowUpDetailFollowUpId = pathQuery<
  'followUpId',
  OrderFollowUpDetail
>('GET', '/api/productordercenter/order-follow-up/order-follow-up-detail/<followUpId>');
export const postOrderFollowUpEditReportProgress = jsonBody<
  ProgressReport & { id: string },
  ApiResponse
>('/api/productordercenter/order-follow-up/edit-report-progress', { wholeBody: true });
export const postOrderFollowUpGetReportDetailSkuInfo = jsonBody<
  { followUpId: string },
  ReportSkuInfo[]
>('/api/productordercenter/order-follow-up/get-report-detail-sku-info');
export const postOrderFollowUpGetReportNumber = jsonBody<ReportNumberQuery, ReportNumber>(
  '/api/productordercenter/order-follow-up/get-report-number',
);
export const postOrderFollowUpGetReportRecords = jsonBody<
  { followUpId: string; productionPlanId: string },
  FollowUpReportRecord[]
>('/api/productordercenter/order-follow-up/get-report-records');
export const postOrderFollowUpPageQueryOrderFollowUp = jsonBody<
  PagedQuery,
  PagedResult<OrderFollowUpRow>
>('/api/productordercenter/order-follow-up/page-query-order-follow-up');
export const postOrderFollowUpReportProgress = jsonBody<ProgressReport, ApiResponse>(
  '/api/productordercenter/order-follow-up/report-progress',
  { wholeBody: true, does: '汇报' },
);
