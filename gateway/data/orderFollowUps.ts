import type {
  FollowUpInfo,
  FollowUpReportRecord,
  OrderFollowUpDetail,
  OrderFollowUpRow,
  ReportNumber,
  ReportSkuInfo,
} from '@/services/productordercenter/orderFollowUp';

import type { Data } from '../platform';
import { basicData } from './basicData';
import { followStatusOf } from './followUps';
import { productionOf, reportedOn, type ProductionNode, type ProductionReport } from './production';
import { piecesOf, type OrderedSku, type OrderedStyle, type PurchaseOrder } from './purchaseOrders';
import { at, dayOf, id } from './sample';

const methods = {
  time: [0, 0],
  skus: [1, 3],
  total: [2, 4],
  colors: [5, 7],
  code: [6, 6],
} as const;

const methodOf = ({ carries, hasTime }: ProductionNode) => methods[carries][hasTime ? 1 : 0];

const nodeIdOf = ({ name }: ProductionNode) => id('production step', name);

const rateOf = (line: OrderedStyle, node: ProductionNode) =>
  node.isCompleted ? 1 : reportedOn(node) / piecesOf(line) || 0;

/** 1 not begun, 2 late, 3 in work, 4 all pieces made, 5 finished. */
function stateOf(line: OrderedStyle, node: ProductionNode): number {
  if (node.isCompleted) return 5;
  if (rateOf(line, node) >= 1) return 4;
  if (dayOf(node.planEndTime) < dayOf(at(0))) return 2;
  return node.actualBeginTime ? 3 : 1;
}

/** A row with the fields by which the list is filtered. */
type FollowUpRow = OrderFollowUpRow & {
  caseClosingStatus: number;
  productionType: number;
  orderTypeId: string | undefined;
};

export function toOrderFollowUpRow(
  data: Data,
  order: PurchaseOrder,
  line: OrderedStyle,
): FollowUpRow {
  const nodes = productionOf(data, order, line);
  const current = nodes.find(({ isCompleted }) => !isCompleted);
  // Of a closed order the last node is asked about, if any.
  const asked = order.status === 4 ? nodes.at(-1) : undefined;
  return {
    followUpId: line.id,
    supplierFullName: order.supplier.supplierName,
    orderCode: order.code,
    imgUrl: line.style.imgUrl,
    productName: line.style.name,
    productCode: line.style.code,
    purchaseMans: [...new Set([order.merchandiser, order.buyer])],
    orderMakeDate: order.creationTime,
    orderProgressInfos: nodes.map((node) => ({
      nodeId: nodeIdOf(node),
      nodeName: node.name,
      nodeStatus: stateOf(line, node),
      progress: Math.round(rateOf(line, node) * 10_000) / 100,
      reportNumber: reportedOn(node),
    })),
    currentProductionPlanId: current?.id ?? null,
    currentNodeId: current?.id ?? null,
    nodeId: asked ? nodeIdOf(asked) : null,
    nodeName: asked?.name ?? null,
    caseClosingStatus: order.status === 4 ? 1 : 2,
    productionType: order.technologyClassify === '梭织' ? 1 : 2,
    orderTypeId: basicData().find(
      ({ basicDataGroupCodeName, basicDataName }) =>
        basicDataGroupCodeName === 'OrderType' && basicDataName === order.typeName,
    )?.id,
  };
}

const dayText = (time: string | null) => time && dayOf(time);

export function toOrderFollowUp(
  data: Data,
  order: PurchaseOrder,
  line: OrderedStyle,
): OrderFollowUpDetail {
  const { style } = line;
  const nodes = productionOf(data, order, line);
  const isDone = followStatusOf(order, line) === 2;
  const deliverTime = dayText(line.expectDeliveryDate);
  return {
    productInfo: {
      productImageUrl: style.imgUrl,
      productName: style.name,
      productCode: style.code,
    },
    startNodeInfo: {
      nodeName: '采购',
      nodeStatus: 5,
      purchaseNum: piecesOf(line),
      deliverTime,
    },
    followUpInfos: nodes.map((node): FollowUpInfo => ({
      id: node.id,
      nodeId: nodeIdOf(node),
      nodeName: node.name,
      nodeStatus: stateOf(line, node),
      reportMethod: methodOf(node),
      reportNumber: reportedOn(node),
      process: rateOf(line, node),
      planBeginTime: dayText(node.planBeginTime),
      planEndTime: dayText(node.planEndTime),
      actualBeginTime: dayText(node.actualBeginTime),
      actualEndTime: dayText(node.actualEndTime),
    })),
    finishNodeInfo: {
      nodeName: '完成',
      nodeStatus: isDone ? 5 : 1,
      finishTime: isDone ? dayText(nodes.at(-1)?.actualEndTime ?? null) : null,
      finishDeliverTime: deliverTime,
    },
  };
}

/** What the quantities by colour refer to. */
const summaryCodeOf = ({ style }: OrderedStyle, { sku }: OrderedSku) =>
  `${style.code}-${sku.colorCode}`;

export const toReportSku = (line: OrderedStyle, ordered: OrderedSku): ReportSkuInfo => {
  const { sku } = ordered;
  return {
    id: ordered.id,
    skuId: sku.id,
    skuCode: sku.code,
    productColorId: sku.colorId,
    productColorCode: sku.colorCode,
    productColorName: sku.colorName,
    productSizeCode: sku.sizeCode,
    productSizeName: sku.sizeName,
    productShapeCode: sku.shapeCode,
    productShapeName: sku.shapeName,
    colorCode: summaryCodeOf(line, ordered),
    number: null,
  };
};

export const toOrderReport = (
  line: OrderedStyle,
  node: ProductionNode,
  report: ProductionReport,
): FollowUpReportRecord => ({
  id: report.id,
  reportTime: report.reportTime ?? report.creationTime,
  reportMan: report.reporter,
  isFinish: report.isFinish,
  remark: report.remark,
  attachments: report.files,
  reportMethod: methodOf(node),
  reportRecordSubs: line.skus
    .filter(({ id: skuId }) => skuId in report.pieces)
    .map(({ id: skuId, sku }) => ({
      id: id(report.id, skuId),
      number: report.pieces[skuId],
      productColorName: sku.colorName,
      productSizeName: sku.sizeName,
      productShapeName: sku.shapeName,
    })),
});

/**
 * The numbers from which a report can be filled in. `source` is 1 for the ordered pieces, 2 for those that were
 * cut, and 3 for those reported at the node before.
 */
export function numbersFrom(
  source: number,
  line: OrderedStyle,
  nodes: readonly ProductionNode[],
  node: ProductionNode,
): ReportNumber {
  const from =
    source === 2 ? nodes.find(({ name }) => name === '裁剪') : nodes[nodes.indexOf(node) - 1];
  const isOrdered = source === 1 || !from;
  const made = (sku: OrderedSku) =>
    isOrdered
      ? sku.ordered
      : from.reports.reduce((sum, { pieces }) => sum + (pieces[sku.id] ?? 0), 0);
  const colours = new Map<string, number>();
  for (const sku of line.skus) {
    const code = summaryCodeOf(line, sku);
    colours.set(code, (colours.get(code) ?? 0) + made(sku));
  }
  return {
    reportMethod: methodOf(node),
    totalNumber: isOrdered ? piecesOf(line) : reportedOn(from),
    skcSummaries:
      node.carries === 'colors'
        ? [...colours].map(([colorCode, number]) => ({ colorCode, number }))
        : [],
    skuSummaries: line.skus.map((sku) => ({ skuId: sku.sku.id, number: made(sku) })),
  };
}
