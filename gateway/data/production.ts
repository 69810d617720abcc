import type { StoredFile } from '@/services/types';

import type { Data } from '../platform';
import { storedPicture } from './files';
import { piecesOf, type OrderedStyle, type PurchaseOrder } from './purchaseOrders';
import { at, dayOf, id, now, pick, shuffle } from './sample';

/**
 * A step in the making of an ordered style. The maker reports on it in the portal and the brand in its
 * follow-up, each under numbers of its own for `carries` and `hasTime`.
 */
export type ProductionNode = {
  id: string;
  name: string;
  /** What a report consists of: pieces by SKU, by colour or as one total, only a time, or a code. */
  carries: 'skus' | 'colors' | 'total' | 'time' | 'code';
  hasTime: boolean;
  planBeginTime: string;
  planEndTime: string;
  actualBeginTime: string | null;
  actualEndTime: string | null;
  isCompleted: boolean;
  reports: ProductionReport[];
};

/** A report on a node, which has its oldest report first. */
export type ProductionReport = {
  id: string;
  creationTime: string;
  /** When it was done, where the node asks for it. */
  reportTime: string | null;
  reporter: string;
  /**
   * The reported pieces by the id of the `OrderedSku`. Those of a whole colour stand at its first SKU. Empty if
   * only a total is reported.
   */
  pieces: { [orderedSkuId: string]: number };
  total: number;
  isFinish: boolean;
  remark: string | null;
  files: StoredFile[];
};

const production = () => new Map<string, ProductionNode[]>();

/** The steps of an ordered style, to read and to report on. A style without SKUs has none. */
export function productionOf(
  data: Data,
  order: PurchaseOrder,
  line: OrderedStyle,
): ProductionNode[] {
  const nodes = data(production).get(line.id) ?? firstNodes(order, line);
  data(production).set(line.id, nodes);
  return nodes;
}

export const reportedOn = ({ reports }: ProductionNode) =>
  reports.reduce((sum, { total }) => sum + total, 0);

/** Files a report on a node, in place of the earlier one with its id. */
export function takeReport(
  line: OrderedStyle,
  nodes: readonly ProductionNode[],
  node: ProductionNode,
  report: ProductionReport,
): void {
  const place = node.reports.findIndex(({ id: reportId }) => reportId === report.id);
  node.reports =
    place < 0
      ? [...node.reports, report]
      : node.reports.map((one, i) => (i === place ? report : one));
  node.actualBeginTime ??= now();
  if (report.isFinish) Object.assign(node, { isCompleted: true, actualEndTime: now() });
  if (node === nodes.at(-1)) finish(line, node);
}

/** What has passed the last step is finished. */
function finish(line: OrderedStyle, node: ProductionNode): void {
  const share = reportedOn(node) / piecesOf(line);
  for (const sku of line.skus) {
    const made = node.isCompleted ? sku.ordered : Math.floor(sku.ordered * share);
    sku.finished = Math.min(sku.ordered, Math.max(sku.finished, made));
  }
}

const routes = [
  '面料到厂 裁剪 缝制 后道整烫 尾查',
  '面料到厂 裁剪 缝制 尾查',
  '面料到厂 裁剪 印绣花 缝制 后道整烫 尾查',
  '面料到厂 裁剪 印绣花 缝制 锁眼钉扣 后道整烫 尾查 包装入库',
  '裁剪 缝制 尾查',
  '面料到厂 裁剪 缝制 锁眼钉扣 尾查',
  '裁剪 缝制',
].map((names) => names.split(' '));

const ways: [ProductionNode['carries'], boolean][] = [
  ['skus', false],
  ['colors', true],
  ['total', false],
  ['skus', true],
  ['time', true],
  ['colors', false],
  ['total', true],
  ['code', false],
];

function firstNodes(order: PurchaseOrder, line: OrderedStyle): ProductionNode[] {
  const ordered = piecesOf(line);
  const chance = shuffle(parseInt(line.id.slice(0, 6), 16));
  const steps = ordered === 0 ? [] : pick(routes, chance);
  const end = line.expectDeliveryDate ? Date.parse(dayOf(line.expectDeliveryDate)) : Date.now();
  const due = Math.round((end - Date.parse(dayOf(at(0)))) / 86_400_000);
  const yesterday = at(-1, '16:30');
  return steps.map((name, i): ProductionNode => {
    const [carries, hasTime] = pick(ways, chance + i);
    const share = shareOf(order, piecesOf(line, 'finished') / ordered, steps.length - 1 - i);
    const planBeginTime = at(due - (steps.length - i) * 4, '08:30');
    const planEndTime = at(due - (steps.length - i - 1) * 4, '18:00');
    const past = (time: string) => (time < yesterday ? time : yesterday);
    return {
      id: id('production node', line.id, i),
      name,
      carries,
      hasTime,
      planBeginTime,
      planEndTime,
      actualBeginTime: share > 0 ? past(planBeginTime) : null,
      actualEndTime: share === 1 ? past(planEndTime) : null,
      isCompleted: share === 1,
      reports: share > 0 ? firstReports(line, carries, share, past(planEndTime)) : [],
    };
  });
}

/** Each step is ahead of the next one. In an order that was taken only just now nothing has begun. */
function shareOf({ answerTime }: PurchaseOrder, finished: number, stepsLeft: number): number {
  if ((answerTime ?? '') > at(-1)) return 0;
  const share = finished + stepsLeft * 0.35 - (finished === 0 ? 0.9 : 0);
  return Math.max(0, Math.min(1, share));
}

/** What was made was reported in one or two parts. */
function firstReports(
  { id: lineId, style, skus }: OrderedStyle,
  carries: ProductionNode['carries'],
  share: number,
  end: string,
): ProductionReport[] {
  const chance = shuffle(parseInt(lineId.slice(0, 6), 16));
  const shares = chance % 2 === 0 ? [share] : [share * 0.6, share];
  return shares.map((upTo, i) => {
    const isLast = i === shares.length - 1;
    const pieces: ProductionReport['pieces'] = {};
    for (const { id: skuId, sku, ordered } of skus) {
      const first = skus.find((other) => other.sku.colorCode === sku.colorCode)!;
      const key = carries === 'colors' ? first.id : skuId;
      const before = Math.floor(ordered * (shares[i - 1] ?? 0));
      pieces[key] = (pieces[key] ?? 0) + Math.floor(ordered * upTo) - before;
    }
    const total = Object.values(pieces).reduce((sum, count) => sum + count, 0);
    return {
      id: id('production report', lineId, end, i),
      creationTime: end,
      reportTime: end,
      reporter: pick(['黄美玲', '吴建华'], chance + i),
      pieces: carries === 'total' || carries === 'time' ? {} : pieces,
      total: carries === 'time' ? 0 : total,
      isFinish: isLast && share === 1,
      remark: isLast && chance % 3 === 0 ? '两件裁片有色差，已换片重做。' : null,
      files:
        chance % 4 === 0 && style.imgUrl
          ? [storedPicture(id(lineId, end, i), style.imgUrl, `${style.code}现场.svg`)]
          : [],
    };
  });
}
