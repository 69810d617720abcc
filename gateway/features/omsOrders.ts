import type { postExpressBirdAppserviceLogisticCodeDistinguish } from '@/services/oms/expressBirdAppservice';
import type { ProductReturnQuery } from '@/services/oms/productReturn';
import type {
  postReceiveOrderCenterRefused,
  ReceiveOrder,
  ReceiveOrderOperationLog,
  ReceiveOrderQuery,
  ReceiveOrderQueryResult,
  ReceiveOrderRow,
} from '@/services/oms/receiveOrderCenter';

import { writeLog } from '../data/businessLogs';
import { expressCompanies } from '../data/expressCompanies';
import type { User } from '../data/people';
import { stripOf } from '../data/followUps';
import {
  amountOf,
  isDueIn,
  isLate,
  ordersOf,
  piecesOf,
  type OrderedStyle,
  type PurchaseOrder,
} from '../data/purchaseOrders';
import { returns } from '../data/returns';
import { now } from '../data/sample';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Data, type Feature, type Reply } from '../platform';
import { found, moveOn } from '../records';

const centre = '/api/oms/receive-order-center';
const returned = '/api/oms/product-return';

/** The supplier takes or refuses orders, and settles returns. */
export const omsOrders: Feature = ({ data }) => {
  const orderOf = ({ user, params, body }: Call<{ id?: string }>) =>
    found(ordersOf(data, user), params.id ?? body.id, '采购单');

  /** Takes or refuses an order. */
  const answer = (order: PurchaseOrder, user: User, status: number, words: string) => {
    if (order.purchaseOrderStatus === 2) refuse(400, '订单状态异常，请联系客户处理');
    moveOn([order], 'status', [1], status, '订单已处理，请刷新后重试');
    order.answerTime = now();
    writeLog(data, order.id, user, words);
  };

  /** One of the user's returns, on its way from one state to the next. */
  const settle =
    (from: number[], to: number) =>
    ({ params }: Call) => {
      const record = found(data(returns), params.id, '退货单');
      moveOn([record], 'status', from, to);
      return true;
    };

  return {
    [`POST ${centre}/query`]: ({
      user,
      body,
    }: Call<ReceiveOrderQuery>): ReceiveOrderQueryResult => {
      const orders = ordersOf(data, user);
      const waiting = orders.filter(({ status }) => status === 1);
      const page = pagedList(
        orders.filter(({ styles }) => styles.some(isDueIn(body))),
        body,
        {
          status: (order, status) => order.status === Number(status),
          customerCode: (order, code) => order.customer.customerCode === code,
        },
      );
      return {
        pageList: {
          items: page.items.map((order) => toRow(data, order)),
          hasNextPage: page.hasNextPage,
          totalCount: page.totalCount,
        },
        nonReceievdTotalOrders: waiting.length,
        nonReceievdTotalQuantity: waiting
          .flatMap(({ styles }) => styles)
          .reduce((sum, line) => sum + piecesOf(line), 0),
      };
    },
    [`GET ${centre}/<id>`]: (call: Call<{ id?: string }>) => toOrder(orderOf(call)),
    [`GET ${centre}/<id>/operation-log`]: (call: Call<{ id?: string }>) => historyOf(orderOf(call)),
    [`POST ${centre}/<id>/receive`]: (call: Call<{ id?: string }>) =>
      answer(orderOf(call), call.user, 2, '已接单'),
    [`POST ${centre}/refused`]: (
      call: Call<Parameters<typeof postReceiveOrderCenterRefused>[0]>,
    ) => {
      const order = orderOf(call);
      answer(order, call.user, 3, '已拒单');
      order.refusedReason = call.body.refusedReason;
    },

    'POST /api/oms/express-bird-appservice/logistic-code-distinguish': ({
      query: { logisticCode = '' },
    }): Reply<typeof postExpressBirdAppserviceLogisticCodeDistinguish> | null => {
      const [shipperCode] = numberRanges.find(([, range]) => range.test(logisticCode)) ?? [];
      return expressCompanies().find((one) => one.shipperCode === shipperCode)?.shipperName ?? null;
    },

    [`POST ${returned}/query`]: ({ body }: Call<ProductReturnQuery>) =>
      pagedList(data(returns), body, {
        status: (record, status) => record.status === Number(status),
        searchKey: (record, key) =>
          [
            record.customerName,
            record.refundOrderNo,
            record.warehouseOutOrderNo,
            ...(record.productInfos ?? []).flatMap((one) => [one.productCode, one.productName]),
          ].some((text) => text?.includes(String(key))),
      }),
    [`GET ${returned}`]: ({ query }) => found(data(returns), query.productReturnId, '退货单'),
    [`POST ${returned}/remind/<id>`]: settle([1], 1),
    [`POST ${returned}/confirm-receipt/<id>`]: settle([2], 4),
    [`POST ${returned}/revoke-return-report-exception/<id>`]: settle([3], 2),
    [`POST ${returned}/save-return-report-exception`]: ({
      body: { productReturnId, exceptions },
    }: Call<{ productReturnId: string; exceptions: { productInfoId: string }[] }>) => {
      const record = found(data(returns), productReturnId, '退货单');
      if (exceptions.length === 0) refuse(400, '请填写异常内容');
      for (const { productInfoId } of exceptions) {
        found(record.productInfos ?? [], productInfoId, '退货商品');
      }
      moveOn([record], 'status', [2], 3);
      return true;
    },
  };
};

/** How the numbers of three couriers begin. */
const numberRanges: [shipperCode: string, range: RegExp][] = [
  ['SF', /^SF\d{4,}$/i],
  ['ZTO', /^(ZTO|7[3-8])\d{4,}$/i],
  ['YTO', /^YT(O?)\d{4,}$/i],
];

const toRow = (data: Data, order: PurchaseOrder): ReceiveOrderRow => ({
  id: order.id,
  purchaseOrderNo: order.code,
  customerName: order.customer.customerName,
  status: order.status,
  purchaseOrderStatus: order.purchaseOrderStatus,
  merchandiser: order.merchandiser,
  remark: order.remark,
  productInfos: order.styles.map((line) => ({
    ...headOf(line),
    isDelay: order.status === 2 && isLate(line),
    purchaseQuantity: piecesOf(line),
    finishQuantity: piecesOf(line, 'finished'),
    receivedQuantity: piecesOf(line, 'received'),
    returnQuantity: piecesOf(line, 'returned'),
    productionFollowUps: order.status === 2 ? stripOf(data, order, line) : [],
  })),
});

const headOf = (line: OrderedStyle) => ({
  productCode: line.style.code,
  productName: line.style.name,
  productImgUrl: line.style.imgUrl,
  expectDeliveryDate: line.expectDeliveryDate,
  totalAmount: amountOf(line),
});

const toOrder = (order: PurchaseOrder): ReceiveOrder & { id: string } => ({
  id: order.id,
  purchaseOrderNo: order.code,
  customerName: order.customer.customerName,
  status: order.status,
  remark: order.remark,
  creationTime: order.creationTime,
  buyer: order.buyer,
  meansOfPayments: order.meansOfPayments,
  taxRate: order.taxRate,
  technologyClassify: order.technologyClassify,
  receiveWarehouseName: order.warehouse.name,
  refusedReason: order.refusedReason,
  productInfos: order.styles.map((line) => ({
    ...headOf(line),
    id: line.id,
    totalQuantity: piecesOf(line),
    skuInfos: line.skus.map(({ sku, ordered, unitPrice, unitPriceIncludeRate }) => ({
      sku: sku.code,
      colorName: sku.colorName,
      size: sku.sizeName,
      shape: sku.shapeName,
      unitPrice,
      unitPriceIncludeRate,
      purchaseQuantity: ordered,
      amount: Math.round(ordered * unitPriceIncludeRate * 100) / 100,
      remark: null,
    })),
  })),
  deliveryPlanInfos: order.styles.flatMap((line) =>
    line.skus.map(({ sku, ordered }) => ({
      productCode: line.style.code,
      productName: line.style.name,
      colorName: sku.colorName,
      size: sku.sizeName,
      planDeliveryQuantity: ordered,
      planDeliveryDate: line.expectDeliveryDate,
    })),
  ),
  otherCosts: order.styles.slice(1).map(({ style }, i) => ({
    productCode: i === 0 ? style.code : null,
    productName: i === 0 ? style.name : '整单',
    costType: i === 0 ? '加工' : '运输',
    costCategory: i === 0 ? '打版费' : '运费',
    unitPrice: 265.49,
    unitPriceIncludeRate: 300,
    quantity: 1,
    amount: 300,
    remark: i === 0 ? '首单一次性收取' : null,
  })),
  filePaths: order.styles.length > 1 ? order.styles.flatMap(({ style }) => style.imgUrl ?? []) : [],
});

/** The newest first. */
function historyOf(order: PurchaseOrder): ReceiveOrderOperationLog[] {
  const sent: ReceiveOrderOperationLog = {
    operationTime: order.creationTime,
    operatorName: order.merchandiser,
    operationContent: 1,
    operationContentDesc: '下发采购单',
    refusedReason: null,
  };
  if (order.status === 1) return [sent];
  const isRefused = order.status === 3;
  const answered: ReceiveOrderOperationLog = {
    operationTime: order.answerTime,
    operatorName: '陈国栋',
    operationContent: isRefused ? 3 : 2,
    operationContentDesc: isRefused ? '拒绝接单' : '确认接单',
    refusedReason: order.refusedReason,
  };
  return [answered, sent];
}
