import { jsonBody, noParameters, pathQuery, query } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

import type { ProductionNodeProgress } from './productionFollowUp';

type ReceiveOrderHead = {
  purchaseOrderNo: string;
  customerName: string | null;
  /** 1 waiting to be taken, 2 taken, 3 refused, 4 closed; perhaps as a text. */
  status: number | string;
  remark: string | null;
};

type ProductHead = {
  productCode: string;
  productName: string;
  productImgUrl: string | null;
  expectDeliveryDate: string | null;
  /** In yuan. */
  totalAmount: number | null;
};

export type ReceiveOrderProductRow = ProductHead & {
  isDelay: boolean;
  purchaseQuantity: number | null;
  finishQuantity: number | null;
  receivedQuantity: number | null;
  returnQuantity: number | null;
  productionFollowUps?: ProductionNodeProgress[] | null;
};

/** A purchase order that a customer has sent to the supplier. */
export type ReceiveOrderRow = ReceiveOrderHead & {
  id: string;
  /** At 2 the order can be neither taken nor refused. */
  purchaseOrderStatus: number;
  merchandiser: string | null;
  productInfos?: ReceiveOrderProductRow[] | null;
};

export type ReceiveOrderSku = {
  sku: string;
  colorName: string | null;
  size: string | null;
  shape: string | null;
  unitPrice: number | null;
  unitPriceIncludeRate: number | null;
  purchaseQuantity: number | null;
  amount: number | null;
  remark: string | null;
};

export type ReceiveOrderProduct = ProductHead & {
  id: string;
  totalQuantity: number | null;
  skuInfos?: ReceiveOrderSku[] | null;
};

export type DeliveryPlanLine = {
  productCode: string | null;
  productName: string | null;
  colorName: string | null;
  size: string | null;
  planDeliveryQuantity: number | null;
  planDeliveryDate: string | null;
};

export type OtherCostLine = {
  productCode: string | null;
  productName: string | null;
  costType: string | null;
  costCategory: string | null;
  unitPrice: number | null;
  unitPriceIncludeRate: number | null;
  quantity: number | null;
  amount: number | null;
  remark: string | null;
};

export type ReceiveOrder = ReceiveOrderHead & {
  creationTime: string | null;
  buyer: string | null;
  meansOfPayments: string | null;
  taxRate: number | null;
  technologyClassify: string | null;
  receiveWarehouseName: string | null;
  refusedReason: string | null;
  productInfos?: ReceiveOrderProduct[] | null;
  deliveryPlanInfos?: DeliveryPlanLine[] | null;
  otherCosts?: OtherCostLine[] | null;
  filePaths?: string[] | null;
};

export type ReceiveOrderOperationLog = {
  operationTime: string | null;
  operatorName: string | null;
  /** 1 done by the brand, 2 taken, 3 refused. */
  operationContent: number;
  operationContentDesc: string | null;
  refusedReason: string | null;
};

export type PortalCustomer = { customerCode: string; customerName: string };

export type ReceiveOrderQuery = PagedQuery & {
  customerCode?: string;
  status?: number;
  /** First and last day of the expected delivery, as "YYYY-MM-DD". */
  searchDateStart?: string;
  searchDateEnd?: string;
};

export type ReceiveOrderQueryResult = {
  pageList?: PagedResult<ReceiveOrderRow> | null;
  /** Orders and pieces that wait to be taken. */
  nonReceievdTotalOrders?: number | null;
  nonReceievdTotalQuantity?: number | null;
};

export type DeliveryTask = {
  productionFollowUpId: string;
  productImgUrl: string | null;
  productName: string;
  customerName: string | null;
  /** Pieces still to be delivered. */
  remainQuantity: number | null;
  expectDeliveryDate: string | null;
};

export type DeliveryTaskQuery =
  | { deliveryDate: string }
  | {
      /** 0 looks among the goods, 1 among the customers. */
      containsType: number;
      containsKey: string;
    };

/** Takes a month from 1 to 12; the days with deliveries come back. */
export const getReceiveOrderCenterCalendarByMonthAndDay = query<
  { year: number; month: number },
  { expectDeliveryDate: string }[]
>('GET', '/api/oms/receive-order-center/calendar-by-month-and-day', { oms: true });
export const getReceiveOrderCenterCustomerByConditions = query<
  { containsKey: string },
  { customerName: string }[]
>('GET', '/api/oms/receive-order-center/customer-by-conditions', { oms: true });
export const getReceiveOrderCenterId = pathQuery<'id', ReceiveOrder>(
  'GET',
  '/api/oms/receive-order-center/<id>',
  { oms: true },
);
export const getReceiveOrderCenterIdOperationLog = pathQuery<'id', ReceiveOrderOperationLog[]>(
  'GET',
  '/api/oms/receive-order-center/<id>/operation-log',
  { oms: true },
);
export const getReceiveOrderCenterProductByConditions = query<
  { containsKey: string },
  { productName: string }[]
>('GET', '/api/oms/receive-order-center/product-by-conditions', { oms: true });
export const getReceiveOrderCenterReceiveOrderDetail = query(
  'GET',
  '/api/oms/receive-order-center/receive-order-detail',
  { oms: true },
);
export const postReceiveOrderCenterPurchaseOrderToOms = jsonBody(
  '/api/oms/receive-order-center/purchase-order-to-oMS',
);
export const postReceiveOrderCenterFetchCustomers = noParameters<PortalCustomer[]>(
  'POST',
  '/api/oms/receive-order-center/fetch-customers',
  { oms: true },
);
export const postReceiveOrderCenterIdReceive = pathQuery<'id', void>(
  'POST',
  '/api/oms/receive-order-center/<id>/receive',
  { oms: true, does: '接单' },
);
export const postReceiveOrderCenterQuery = jsonBody<ReceiveOrderQuery, ReceiveOrderQueryResult>(
  '/api/oms/receive-order-center/query',
  { oms: true },
);
export const postReceiveOrderCenterQueryCalendarOrderData = jsonBody<
  DeliveryTaskQuery,
  DeliveryTask[]
>('/api/oms/receive-order-center/query-calendar-order-data', { oms: true });
export const postReceiveOrderCenterRefused = jsonBody<{ id: string; refusedReason: string }, void>(
  '/api/oms/receive-order-center/refused',
  { oms: true, does: '拒单' },
);
