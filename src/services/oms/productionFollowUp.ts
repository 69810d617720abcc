import { jsonBody, noParameters, pathQuery, pathQueryJson } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

/** A production node, as the strip of an order card draws it. */
export type ProductionNodeProgress = {
  id: string;
  productionNodeName: string;
  /** 1 to 6: the colour and mark of the node, not its status. */
  productionNodeColor?: number | string | null;
  isAnomalyExists: boolean;
  /** In per cent. */
  completedRate: number | null;
  completedQuantity: number | null;
};

type NodeSchedule = {
  /**
   * What a report carries: 1 quantities by SKU, 2 by colour, 3 one total, 4 only a time;
   * 5, 6 and 7 are 1, 2 and 3 with a time. Any other value asks for everything.
   */
  reportingMethod?: number | null;
  isCompleted: boolean;
  planBeginTime: string | null;
  actualBeginTime: string | null;
  planEndTime: string | null;
  actualEndTime: string | null;
};

export type FollowUpSkuInfo = {
  id: string;
  sku: string;
  /** The colour's code. */
  color: string | null;
  colorName: string | null;
  size: string | null;
  shape: string | null;
};

export type ReportSkuRecord = FollowUpSkuInfo & { quantity: number };

export type ProgressReportRecord = {
  id: string;
  creationTime: string | null;
  reporter: string | null;
  /** The node's method at the time of the report; none or 0 stands for 1. */
  reportingMethod?: number | null;
  skuRecords?: ReportSkuRecord[] | null;
  totalQuantity?: number | null;
  reportTime?: string | null;
  filePaths?: string[] | null;
  remark: string | null;
};

export type ProductionNode = ProductionNodeProgress &
  NodeSchedule & { reportRecords?: ProgressReportRecord[] | null };

/** A node with the one report that is being edited. */
export type NodeReportProgress = NodeSchedule &
  Pick<ProductionNodeProgress, 'productionNodeName' | 'completedRate' | 'completedQuantity'> & {
    productionNodeId: string;
    reportRecord?: ProgressReportRecord | null;
  };

/** What was ordered, booked, taken in and sent back of one SKU. */
export type FollowUpDelivery = {
  sku: string;
  colorName: string | null;
  size: string | null;
  shape: string | null;
  unitPrice: number | null;
  unitPriceIncludeRate: number | null;
  purchaseQuantity: number | null;
  scheduleQuantity: number | null;
  receiveQuantity: number | null;
  returnedQuantity: number | null;
  netReceiveQuantity: number | null;
  validReceiveQuantity: number | null;
  remnantQuantity: number | null;
};

/** A delivery appointment that was booked for the follow-up. */
export type DeliveryRecord = {
  scheduledReleaseId: string;
  creationTime: string | null;
  /** 1 under approval, 2 passed, 3 rejected, 4 cancelled. */
  status: number;
  /** 1 not received, 2 received, 3 refused. */
  receivedStatus: number;
  initiator: string | null;
  scheduledQuantity: number | null;
  receivedQuantity: number | null;
  remark: string | null;
  filePaths?: (string | { uri?: string; url?: string; name?: string })[] | null;
};

export type ExceptionRecord = {
  id: string;
  creationTime: string | null;
  creatorName: string | null;
  exceptionTypeDesc: string | null;
  productionNodeName: string | null;
  exceptionReason: string | null;
  filePaths?: string[] | null;
  /** 1 pending, 2 solved; none stands for 1. */
  exceptionProcessStatus?: number | null;
};

type FollowUpHead = {
  id: string;
  purchaseOrderNo: string;
  customerName: string | null;
  productCode: string;
  productName: string;
  productImgUrl: string | null;
  expectDeliveryDate: string | null;
  merchandiser: string | null;
  /** 1 in production, 2 completed, 3 delayed. */
  status: number;
  purchaseQuantity: number | null;
  completedQuantity: number | null;
  receivedQuantity: number | null;
  returnQuantity: number | null;
  remark: string | null;
};

export type ProductionFollowUpRow = FollowUpHead & {
  customerCode: string;
  productionNodes?: ProductionNodeProgress[] | null;
};

/** The production of one style of one purchase order. */
export type ProductionFollowUp = FollowUpHead & {
  /** The first stands for the placing of the order, the last for its end; neither is reported on. */
  productionNodes?: ProductionNode[] | null;
  buyer: string | null;
  meansOfPayments: string | null;
  taxRate: number | null;
  technologyClassify: string | null;
  receiveWarehouseName: string | null;
  receiveDate: string | null;
  deliveryInfos?: FollowUpDelivery[] | null;
  skuInfos?: FollowUpSkuInfo[] | null;
  scheduledReleases?: DeliveryRecord[] | null;
  exceptionRecords?: ExceptionRecord[] | null;
};

/** The conditions are plain fields here: no `filterQuery`, no `fuzzyQuery`. */
export type FollowUpQuery = PagedQuery & {
  searchKey?: string;
  customerCode?: string;
  /** 1 in production, 2 completed. */
  status?: number;
  /** A node's name, "整单异常" or "节点异常". */
  nodeExceptionName?: string;
  /** First and last day of the expected delivery, as "YYYY-MM-DD". */
  searchDateStart?: string;
  searchDateEnd?: string;
};

export type AbnormalNodeCounts = {
  datas?: {
    整单异常?: { AbnormalCount: number }[] | null;
    /** Counts by the node's name; the same node may stand in several records. */
    节点异常?: Record<string, number>[] | null;
  } | null;
};

export type ReportExceptionRequest = {
  /** "1" delay, "2" natural disaster, "3" strike, "4" ordered standstill, "5" other. */
  exceptionType: string;
  exceptionReason: string;
  /** Whether the customer is told. */
  isPushToScm: boolean;
  filePaths: string[];
  productionFollowUpNodeId?: string;
};

export type ReportProgressRequest = {
  productionNodeId: string;
  remark?: string;
  isCompleted?: boolean;
  skuRecords: ReportSkuRecord[];
  filePaths: string[];
  /** The report that this one replaces. */
  id?: string;
  totalQuantity?: number;
  reportTime?: string;
};

type NodeSkuRequest = {
  productionNodeId: string;
  /** "1" quantities ordered, "2" cut, "3" reported on the node before. */
  productionNodeDataSource: string;
};

// `data: false` in the reply to a change means that it was not made. The request client rejects such a reply.

export const deleteProductionFollowUpIdReportException = pathQuery<
  'id',
  unknown,
  { exceptionRecordId: string }
>('DELETE', '/api/oms/production-follow-up/<id>/report-exception', { oms: true, does: '删除异常' });
export const deleteProductionFollowUpIdReportProgress = pathQuery<
  'id',
  void,
  { productionNodeId: string; reportRecordId: string }
>('DELETE', '/api/oms/production-follow-up/<id>/report-progress', { oms: true, does: '删除汇报' });
export const getProductionFollowUpAbnormalNode = noParameters<AbnormalNodeCounts>(
  'GET',
  '/api/oms/production-follow-up/abnormal-node',
  { oms: true },
);
export const getProductionFollowUpId = pathQuery<'id', ProductionFollowUp>(
  'GET',
  '/api/oms/production-follow-up/<id>',
  { oms: true },
);
export const postProductionFollowUpPushToOms = jsonBody(
  '/api/oms/production-follow-up/production-follow-up-push-to-oMS',
  { oms: true },
);
export const postProductionFollowUpFetchCustomers = noParameters(
  'POST',
  '/api/oms/production-follow-up/fetch-customers',
  { oms: true },
);
export const postProductionFollowUpFetchReportProgress = jsonBody(
  '/api/oms/production-follow-up/fetch-report-progress',
);
/** One row for each SKU, in the order of the follow-up's `skuInfos`. */
export const postProductionFollowUpIdFetchProductionNodeSkuInfo = pathQueryJson<
  'id',
  NodeSkuRequest,
  { color: string | null; quantity?: number | null }[]
>('/api/oms/production-follow-up/<id>/fetch-production-node-sku-info', { oms: true });
export const postProductionFollowUpIdFetchReportProgress = pathQueryJson<
  'id',
  { productionNodeId: string; reportRecordId: string },
  NodeReportProgress
>('/api/oms/production-follow-up/<id>/fetch-report-progress');
export const postProductionFollowUpIdReportException = pathQueryJson<'id', ReportExceptionRequest>(
  '/api/oms/production-follow-up/<id>/report-exception',
  { oms: true, does: '汇报异常' },
);
export const postProductionFollowUpIdSaveReportProgress = pathQueryJson<
  'id',
  ReportProgressRequest
>('/api/oms/production-follow-up/<id>/save-report-progress', { oms: true, does: '汇报进度' });
export const postProductionFollowUpIdSolveException = pathQueryJson<
  'id',
  { exceptionRecordId: string }
>('/api/oms/production-follow-up/<id>/solve-exception', { oms: true, does: '解决异常' });
export const postProductionFollowUpQuery = jsonBody<
  FollowUpQuery,
  PagedResult<ProductionFollowUpRow>
>('/api/oms/production-follow-up/query', { oms: true });
