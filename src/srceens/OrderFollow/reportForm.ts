import dayjs from 'dayjs';
import { isNil, sortBy, sumBy } from 'es-toolkit';

import { byColour } from '@/business/Production/byColour';
import { isFilling, type Sourced } from '@/business/Production/filling';
import type { PickedFile } from '@/device/pickers';
import type {
  FollowUpInfo,
  ProgressReport,
  ReportLine,
  ReportNumber,
  ReportSkuInfo,
} from '@/services/productordercenter/orderFollowUp';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';

import { FINISHED } from './nodeStates';

type ReportMethod = {
  /** What a report consists of, beside its time. */
  asks: 'nothing' | 'skus' | 'colours' | 'total' | 'code';
  hasTime: boolean;
};

export const hasQuantities = (asks: ReportMethod['asks']) =>
  asks === 'skus' || asks === 'colours' || asks === 'total';

/** By the platform's number of the method. */
export const reportMethods: readonly (ReportMethod | undefined)[] = [
  { asks: 'nothing', hasTime: true },
  { asks: 'skus', hasTime: false },
  { asks: 'total', hasTime: false },
  { asks: 'skus', hasTime: true },
  { asks: 'total', hasTime: true },
  { asks: 'colours', hasTime: false },
  { asks: 'code', hasTime: false },
  { asks: 'colours', hasTime: true },
];

export type ReportForm = Sourced & {
  /** The node's `id`. Its `nodeId` won't do: two nodes of an order may share one, or have none. */
  chosenId: string;
  /** Where the quantities were taken from. The empty text once that no longer holds. */
  source?: number | '';
  skuInfos: ReportSkuInfo[];
  /** The first SKU of each colour, with the colour's quantity. */
  reportByDetailNumber: ReportSkuInfo[];
  number?: ReportSkuInfo['number'];
  scanCode?: string;
  reportTime: string;
  isCompleted: boolean;
  /** Missing as long as nobody has touched it. */
  remark?: string;
  files: PickedFile[];
};

/** The nodes to choose from. Finished ones are among them only if the page was opened for a node. */
export const offeredNodes = (nodes: readonly FollowUpInfo[], askedId: string) =>
  nodes.filter(
    ({ reportMethod, nodeStatus }) =>
      reportMethods[reportMethod] && (askedId || nodeStatus !== FINISHED),
  );

/** The nodes that a link means by its `nodeId`. Two nodes may share it: then the open ones come first. */
export const askedNodes = (nodes: readonly FollowUpInfo[], askedId: string) =>
  sortBy(
    nodes.filter(({ nodeId }) => askedId && nodeId === askedId),
    [({ nodeStatus }) => nodeStatus === FINISHED],
  );

export function newForm(
  nodes: readonly FollowUpInfo[],
  skuInfos: ReportSkuInfo[],
  askedId: string,
): ReportForm {
  const node = askedId ? askedNodes(nodes, askedId)[0] : nodes[0];
  return {
    chosenId: node?.id ?? '',
    skuInfos,
    reportByDetailNumber: transformValues(skuInfos),
    reportTime: dayjs().format(DATE_TIME_FORMAT),
    isCompleted: false,
    files: [],
  };
}

/** One row for each colour, with the id and the number of its last entry if it has any. */
export const transformValues = (
  skuInfos: readonly ReportSkuInfo[],
  entries: readonly ReportSkuInfo[] = [],
): ReportSkuInfo[] =>
  byColour(skuInfos, ({ productColorCode }) => productColorCode).map(({ code, places }) => {
    const first = skuInfos[places[0]];
    const { id, number } =
      entries.filter(({ productColorCode }) => productColorCode === code).at(-1) ?? first;
    return { ...first, id, number };
  });

type Quantities = Partial<Pick<ReportForm, 'number' | 'skuInfos' | 'reportByDetailNumber'>>;

/** A report is sent with numbers, but the platform may tell them as texts. Null for an empty field. */
const toNumber = (quantity: ReportSkuInfo['number']) =>
  quantity === '' || isNil(quantity) ? null : Number(quantity);

/** What a data source changes. The SKUs that it doesn't know keep their quantities. */
export function filledFrom(reply: ReportNumber, skuInfos: readonly ReportSkuInfo[]): Quantities {
  if (reportMethods[reply.reportMethod]?.asks === 'total') return { number: reply.totalNumber };
  const ofColour = new Map(
    asList(reply.skcSummaries).map(({ colorCode, number }) => [colorCode, number]),
  );
  const ofSku = new Map(asList(reply.skuSummaries).map(({ skuId, number }) => [skuId, number]));
  const filled = skuInfos.map((sku) => ({
    ...sku,
    number: ofSku.get(sku.skuId) ?? ofColour.get(sku.colorCode ?? '') ?? sku.number,
  }));
  const rows = transformValues(filled, filled).map((row) => {
    const own = filled.filter(({ productColorCode }) => productColorCode === row.productColorCode);
    const sum = own.some(({ number }) => toNumber(number) !== null)
      ? sumBy(own, ({ number }) => Number(number) || 0)
      : row.number;
    return { ...row, number: ofColour.get(row.colorCode ?? '') ?? sum };
  });
  return { skuInfos: filled, reportByDetailNumber: rows };
}

/** What is said when a report can't be sent yet. */
export function missingIn(form: ReportForm, node: FollowUpInfo | undefined) {
  if (!node) return '请选择汇报节点！';
  if (isFilling(form)) return '汇报数量尚未加载';
  if (reportMethods[node.reportMethod]?.asks === 'total' && !Number(form.number))
    return '请输入总数量！';
  return undefined;
}

/** The report as it is sent, but for its pictures. */
export function toReport(
  form: ReportForm,
  node: FollowUpInfo,
  followUpId: string,
): Omit<ProgressReport, 'fileIds'> {
  const { reportMethod } = node;
  const { asks, hasTime } = reportMethods[reportMethod]!;
  return {
    isFinish: form.isCompleted ? 1 : 0,
    nodeId: node.nodeId,
    orderFollowUpId: followUpId,
    productionPlanId: node.id,
    remark: form.remark,
    reportByDetailNumber: transformDetails(form, asks),
    reportMethod,
    ...(hasQuantities(asks) && form.source && { numberSource: form.source }),
    ...(asks === 'total' && { number: Number(form.number) || 0 }),
    ...(asks === 'code' && { scanCode: form.scanCode ?? '' }),
    ...(hasTime && { reportTime: form.reportTime && dayjs(form.reportTime).format() }),
  };
}

function transformDetails(form: ReportForm, asks: ReportMethod['asks']): ReportLine[] {
  const rows = { skus: form.skuInfos, colours: form.reportByDetailNumber };
  return (asks === 'skus' || asks === 'colours' ? rows[asks] : []).flatMap(
    ({ id, skuId, skuCode, productColorId: colorId, productColorCode: colorCode, ...row }) => {
      const number = toNumber(row.number);
      return number === null ? [] : { id, skuId, skuCode, colorId, colorCode, number };
    },
  );
}
