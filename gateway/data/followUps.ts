import type {
  ProductionFollowUp,
  ProductionFollowUpRow,
  ProductionNode as FollowedNode,
  ProductionNodeProgress,
  ProgressReportRecord,
} from '@/services/oms/productionFollowUp';

import type { Data } from '../platform';
import { deliveries } from './deliveries';
import { productionOf, reportedOn, type ProductionNode, type ProductionReport } from './production';
import { exceptionsOf } from './productionExceptions';
import { isLate, piecesOf, type OrderedStyle, type PurchaseOrder } from './purchaseOrders';
import { at, dayOf, id } from './sample';

/** How far the making of an ordered style is, as the cards of the supplier portal draw it. */
export function stripOf(
  data: Data,
  order: PurchaseOrder,
  line: OrderedStyle,
): ProductionNodeProgress[] {
  const open = exceptionsOf(data, order, line).filter(({ isSolved }) => !isSolved);
  return productionOf(data, order, line).map((node) => {
    const isLateNode = dayOf(node.planEndTime) < dayOf(node.actualEndTime ?? at(0));
    const made = reportedOn(node);
    const began = node.actualBeginTime !== null;
    return {
      id: node.id,
      productionNodeName: node.name,
      productionNodeColor: node.isCompleted ? (isLateNode ? 5 : 3) : isLateNode ? 6 : began ? 2 : 1,
      isAnomalyExists: open.some(({ nodeId }) => nodeId === node.id),
      completedRate: node.isCompleted ? 100 : Math.round((made / piecesOf(line)) * 100) || 0,
      completedQuantity: made,
    };
  });
}

const isFinished = (line: OrderedStyle) => piecesOf(line, 'finished') >= piecesOf(line);

/** 1 in production, 2 completed, 3 delayed. */
export function followStatusOf({ status }: PurchaseOrder, line: OrderedStyle): number {
  if (status === 4) return 2;
  if (isLate(line)) return 3;
  return isFinished(line) && piecesOf(line) > 0 ? 2 : 1;
}

/** The placing of the order stands before the maker's own steps, and its end after them. */
function withEnds(order: PurchaseOrder, line: OrderedStyle, steps: ProductionNodeProgress[]) {
  const isDone = followStatusOf(order, line) === 2;
  const [ordered, finished] = [piecesOf(line), piecesOf(line, 'finished')];
  const end = { isAnomalyExists: false, completedQuantity: ordered, completedRate: 100 };
  return [
    { ...end, id: id('start', line.id), productionNodeName: '下单', productionNodeColor: 3 },
    ...steps,
    {
      ...end,
      id: id('finish', line.id),
      productionNodeName: '完成',
      productionNodeColor: isDone ? 3 : 1,
      completedQuantity: finished,
      completedRate: Math.round((finished / ordered) * 100) || 0,
    },
  ];
}

export const toFollowUpRow = (
  data: Data,
  order: PurchaseOrder,
  line: OrderedStyle,
): ProductionFollowUpRow => ({
  id: line.id,
  purchaseOrderNo: order.code,
  customerCode: order.customer.customerCode ?? '',
  customerName: order.customer.customerName,
  productCode: line.style.code,
  productName: line.style.name,
  productImgUrl: line.style.imgUrl,
  expectDeliveryDate: line.expectDeliveryDate,
  merchandiser: order.merchandiser,
  status: followStatusOf(order, line),
  purchaseQuantity: piecesOf(line),
  completedQuantity: piecesOf(line, 'finished'),
  receivedQuantity: piecesOf(line, 'received'),
  returnQuantity: piecesOf(line, 'returned'),
  remark: order.remark,
  productionNodes: withEnds(order, line, stripOf(data, order, line)),
});

export function toFollowUp(
  data: Data,
  order: PurchaseOrder,
  line: OrderedStyle,
): ProductionFollowUp {
  const row = toFollowUpRow(data, order, line);
  const nodes = productionOf(data, order, line);
  return {
    ...row,
    productionNodes: row.productionNodes?.map((strip): FollowedNode => {
      const node = nodes.find((one) => one.id === strip.id);
      if (node) return { ...strip, ...toSchedule(node), reportRecords: recordsOf(line, node) };
      return {
        ...strip,
        isCompleted: strip.completedRate === 100,
        planBeginTime: null,
        actualBeginTime: strip.id === id('start', line.id) ? order.creationTime : null,
        planEndTime: null,
        actualEndTime: null,
      };
    }),
    buyer: order.buyer,
    meansOfPayments: order.meansOfPayments,
    taxRate: order.taxRate,
    technologyClassify: order.technologyClassify,
    receiveWarehouseName: order.warehouse.name,
    receiveDate: order.answerTime,
    deliveryInfos: line.skus.map(({ sku, ordered, booked, received, returned, ...price }) => ({
      sku: sku.code,
      colorName: sku.colorName,
      size: sku.sizeName,
      shape: sku.shapeName,
      unitPrice: price.unitPrice,
      unitPriceIncludeRate: price.unitPriceIncludeRate,
      purchaseQuantity: ordered,
      scheduleQuantity: booked,
      receiveQuantity: received,
      returnedQuantity: returned,
      netReceiveQuantity: received - returned,
      validReceiveQuantity: booked - received,
      remnantQuantity: ordered - received + returned,
    })),
    skuInfos: line.skus.map(toSkuInfo),
    scheduledReleases: data(deliveries)
      .filter(({ scheduledReleaseReceiveOrderRelations: relations }) =>
        relations?.some(({ receiveOrderProductInfoId }) => receiveOrderProductInfoId === line.id),
      )
      .map((delivery) => {
        const own = (delivery.skuInfos ?? []).filter((one) => one.productCode === line.style.code);
        const sumOf = (field: 'scheduledQuantity' | 'receivedQuantity') =>
          own.reduce((sum, sku) => sum + Number(sku[field] ?? 0), 0);
        return {
          scheduledReleaseId: delivery.id,
          creationTime: delivery.creationTime ?? null,
          status: delivery.status,
          receivedStatus: delivery.receivedStatus,
          initiator: delivery.creatorName ?? null,
          scheduledQuantity: sumOf('scheduledQuantity'),
          receivedQuantity: sumOf('receivedQuantity'),
          remark: delivery.remark ?? null,
          filePaths: delivery.filePaths,
        };
      }),
    exceptionRecords: exceptionsOf(data, order, line).map((exception) => ({
      id: exception.id,
      creationTime: exception.creationTime,
      creatorName: exception.creatorName,
      exceptionTypeDesc: exception.typeDesc,
      productionNodeName: nodes.find((node) => node.id === exception.nodeId)?.name ?? null,
      exceptionReason: exception.reason,
      filePaths: exception.filePaths,
      exceptionProcessStatus: exception.isSolved ? 2 : 1,
    })),
  };
}

const toSkuInfo = ({ id: skuId, sku }: OrderedStyle['skus'][number]) => ({
  id: skuId,
  sku: sku.code,
  color: sku.colorCode,
  colorName: sku.colorName,
  size: sku.sizeName,
  shape: sku.shapeName,
});

/** The portal doesn't know 8, and then asks for everything. */
const methods = { skus: 1, colors: 2, total: 3, time: 4, code: 8 };
const methodOf = ({ carries, hasTime }: ProductionNode) =>
  methods[carries] + (hasTime && carries !== 'time' ? 4 : 0);

export const toSchedule = (node: ProductionNode) => ({
  reportingMethod: methodOf(node),
  isCompleted: node.isCompleted,
  planBeginTime: node.planBeginTime,
  actualBeginTime: node.actualBeginTime,
  planEndTime: node.planEndTime,
  actualEndTime: node.actualEndTime,
});

/** The newest first. */
const recordsOf = (line: OrderedStyle, node: ProductionNode) =>
  node.reports.map((report) => toRecord(line, node, report)).reverse();

export const toRecord = (
  line: OrderedStyle,
  node: ProductionNode,
  report: ProductionReport,
): ProgressReportRecord => ({
  id: report.id,
  creationTime: report.creationTime,
  reporter: report.reporter,
  reportingMethod: methodOf(node),
  skuRecords: linesOf(line, node, report),
  totalQuantity: report.total,
  reportTime: report.reportTime,
  filePaths: report.files.map(({ externalUrl, filePath }) => `${externalUrl}${filePath}`),
  remark: report.remark,
});

/** Where everything is asked for, the pieces of each colour stand behind those of its sizes. */
function linesOf(
  { skus }: OrderedStyle,
  { carries }: ProductionNode,
  { pieces }: ProductionReport,
) {
  const lines = skus
    .filter(({ id: skuId }) => pieces[skuId] > 0)
    .map((sku) => ({ ...toSkuInfo(sku), quantity: pieces[sku.id] }));
  if (carries !== 'code') return lines;
  const firsts = skus.filter(
    ({ sku }, i) => skus.findIndex((one) => one.sku.colorCode === sku.colorCode) === i,
  );
  const ofColours = firsts.map((first) => ({
    ...toSkuInfo(first),
    quantity: lines
      .filter(({ color }) => color === first.sku.colorCode)
      .reduce((sum, { quantity }) => sum + quantity, 0),
  }));
  return [...lines, ...ofColours];
}
