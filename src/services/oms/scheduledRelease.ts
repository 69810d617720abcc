import { jsonBody, pathQuery } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

type ScheduledProduct = { productCode: string; productName: string; productImgUrl: string | null };

type ReleaseHead = {
  id: string;
  code: string;
  /** 1 under approval, 2 passed, 3 rejected, 4 cancelled. */
  status: number;
  scheduledTypeDesc: string | null;
  scheduledDate: string | null;
  /** Start and end: "09:00-11:30". */
  scheduledTimeSlot: string | null;
  customerName: string | null;
  remark: string | null;
  creatorName: string | null;
};

export type ScheduledReleaseRow = ReleaseHead & {
  productInfos?: (ScheduledProduct & { scheduledQuantity: number | null })[] | null;
};

export type ScheduledReleaseSku = {
  id: string;
  productCode: string;
  skuCode: string;
  color: string;
  colorName: string | null;
  size: string | null;
  shape: string | null;
  /** Ordered, booked and signed for. */
  receiveOrderSkuQty: number | null;
  scheduledQuantity: number | null;
  receivedQuantity: number | null;
};

/** Ties a product and one of its SKUs to the purchase order that they come from. */
export type ReceiveOrderRelation = {
  productCode: string;
  receiveOrderId: string;
  receiveOrderProductInfoId: string;
  purchaseOrderNo: string | null;
  scheduledReleaseSkuInfoId: string;
  receiveOrderSkuInfoId: string;
};

/** A supplier's appointment to deliver goods to a customer's warehouse. */
export type ScheduledRelease = ReleaseHead & {
  causeOfRejection: string | null;
  /** 0 goods chosen by order, 1 by style. */
  deliverGoodsType: number;
  /** 0 regular goods, 1 leftovers, 2 repairs. */
  scheduledType: number;
  scheduledQuantity: number | null;
  /** Several numbers are joined by commas. */
  purchaseOrderNo: string | null;
  customerCode: string;
  receiveWarehouseCode: string | null;
  receiveWarehouseName: string | null;
  receiveWarehouseAddress: string | null;
  expressCode: string | null;
  expressCompany: string | null;
  expressNumber: string | null;
  contactNumber: string | null;
  cartonNumbers: string | number | null;
  creationTime: string | null;
  /** The pictures' ids and, in the same order, their addresses. */
  fileIds?: string[] | null;
  filePaths?: string[] | null;
  productInfos?: ScheduledProduct[] | null;
  skuInfos?: ScheduledReleaseSku[] | null;
  scheduledReleaseReceiveOrderRelations?: ReceiveOrderRelation[] | null;
};

export type ReleasableSku = {
  /** The SKU's line on the purchase order. */
  id: string;
  sku: string;
  color: string | null;
  colorName: string | null;
  size: string | null;
  shape: string | null;
  purchaseQuantity: number | null;
  /** The quantity that the platform suggests. */
  releaseQuantity: number | null;
};

/** A style that can be booked for delivery. */
export type ReleasableGoods = {
  receiveOrderId: string | null;
  receiveOrderProductId: string | null;
  purchaseOrderNo: string | null;
  customerCode: string;
  customerName: string | null;
  receiveWarehouseCode: string | null;
  receiveWarehouseName: string | null;
  receiveWarehouseAddress: string | null;
  productImgUrl: string | null;
  productCode: string;
  productName: string;
  skuInfos?: ReleasableSku[] | null;
};

type SkuToRelease = {
  productCode: string;
  skuCode: string;
  color?: string | null;
  colorName?: string | null;
  size?: string | null;
  shape?: string | null;
  scheduledQuantity?: number | string | null;
  /** Only for goods chosen by order. */
  receiveOrderSkuInfoId?: string;
};

type ProductToRelease = ScheduledProduct & {
  scheduledQuantity: number;
  receiveOrderId?: string | null;
  receiveOrderProductInfoId?: string | null;
  scheduledReleaseSkuInfoReqDtoList?: SkuToRelease[];
};

export type ScheduledReleaseSaveRequest = {
  deliverGoodsType: number;
  customerCode: string;
  customerName?: string | null;
  scheduledType: number;
  scheduledDate: string;
  scheduledTimeSlot: string;
  /** The warehouse's name, as the form shows it. */
  receiveWarehouse?: string;
  receiveWarehouseCode?: string | null;
  receiveWarehouseName?: string | null;
  receiveWarehouseAddress?: string | null;
  expressCode?: string | null;
  expressCompany?: string | null;
  expressNumber?: string | null;
  contactNumber?: string | null;
  cartonNumbers?: string | number | null;
  remark?: string | null;
  fileIds: string[];
  filePaths: string[];
  /** The order numbers of all products, joined by commas. */
  purchaseOrderNo: string;
  scheduledReleaseProductInfoReqDtoList: ProductToRelease[];
};

/** The conditions are plain fields here: no `filterQuery`, no `fuzzyQuery`. */
export type ScheduledReleaseQuery = PagedQuery & {
  searchKey?: string;
  status?: number;
  scheduledType?: number;
  /** 1 not received, 2 received, 3 refused. */
  receivedStatus?: number;
  scheduledStartDate?: string;
  scheduledEndDate?: string;
};

export const getScheduledReleaseId = pathQuery<'id', ScheduledRelease>(
  'GET',
  '/api/oms/scheduled-release/<id>',
  { oms: true },
);
export const postScheduledRelease = jsonBody<ScheduledReleaseSaveRequest, void>(
  '/api/oms/scheduled-release',
  { oms: true, does: '预约' },
);
export const postScheduledReleaseChangeLogisticsInformation = jsonBody(
  '/api/oms/scheduled-release/change-logistics-information',
  { oms: true },
);
export const postScheduledReleaseFetchGoodsInfo = jsonBody<
  { deliverGoodsType: number; customerCode: string; productCode?: string },
  ReleasableGoods[]
>('/api/oms/scheduled-release/fetch-goods-info', { oms: true });
export const postScheduledReleaseIdCancelScheduled = pathQuery<'id', void>(
  'POST',
  '/api/oms/scheduled-release/<id>/cancel-scheduled',
  { oms: true, does: '撤销预约' },
);
export const postScheduledReleaseIdResumeScheduled = pathQuery<'id'>(
  'POST',
  '/api/oms/scheduled-release/<id>/resume-scheduled',
  { oms: true },
);
export const postScheduledReleaseModify = jsonBody<
  ScheduledReleaseSaveRequest & { id: string },
  void
>('/api/oms/scheduled-release/modify', { oms: true, does: '重新预约' });
export const postScheduledReleaseQuery = jsonBody('/api/oms/scheduled-release/query');
export const postScheduledReleaseQueryScheduledRelease = jsonBody<
  ScheduledReleaseQuery,
  PagedResult<ScheduledReleaseRow>
>('/api/oms/scheduled-release/query-scheduled-release', { oms: true });
