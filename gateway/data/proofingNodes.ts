import type {
  NodeReportLogDto,
  ProofingOrderListItem,
} from '@/services/developecenter/proofingOrder';

import type { Data } from '../platform';
import { brand, people, userId } from './people';
import { casesOf } from './proofingCases';
import { chanceOf, skusOf } from './proofingSkus';
import { at, id, pick } from './sample';

/** What one person does of a step: all of it, or one SKU of a shared one. */
export type NodePart = {
  /** What a report refers to. */
  id: string;
  skuId?: string;
  /** Nobody yet, until somebody claims it. */
  personId?: string;
  /** 0 not started, 1 in progress, 2 paused, 3 completed. */
  progress: number;
  remark?: string;
  /** Oldest first. */
  log: NodeReportLogDto[];
};

/** One step of a proofing order. */
export type ProofingNode = {
  id: string;
  name: string;
  isShared: boolean;
  isFlagged: boolean;
  /** Who may claim what nobody does yet. */
  staff: string[];
  planStartTime: string;
  planEndTime: string;
  parts: NodePart[];
};

/** A step in short: people go by their names, days are counted from today. */
export type NodePlan = {
  name: string;
  staff?: string[];
  days: [start: number, end: number];
  isFlagged?: boolean;
  isShared?: boolean;
  /** Who does it and how far it is; of a shared step one entry for each SKU. */
  parts: [person: string | null, progress: number, remark?: string][];
};

const nodes = () => new Map<string, ProofingNode[]>();

/** The steps of an order, always the same at first. */
export function nodesOf(data: Data, order: ProofingOrderListItem): ProofingNode[] {
  const known = data(nodes).get(order.id);
  if (known) return known;
  const plans = casesOf(data, order) ?? usualPlans(order);
  const own = plans.map((plan, place) => toNode(order, plan, place));
  data(nodes).set(order.id, own);
  return own;
}

/** What a report refers to. Whoever knows its id has seen the steps of its order. */
export const findPart = (data: Data, reportId: string): NodePart | undefined =>
  [...data(nodes).values()]
    .flat()
    .flatMap(({ parts }) => parts)
    .find((part) => part.id === reportId);

/** The step, who may do it, and the state of the order (of 17) in which it is done. */
const steps: [name: string, people: string[], doneAt: number][] = [
  ['物料准备', ['唐悦', '吴珊'], 5],
  ['纸样制作', ['江一帆', '许文静'], 10],
  ['样衣裁剪', ['郑凯'], 12],
  ['样衣缝制', ['罗敏', '方圆'], 15],
  ['样衣跟单', ['林晓', '苏雨桐'], 16],
];

function usualPlans(order: ProofingOrderListItem): NodePlan[] {
  const chance = chanceOf(order);
  const state = order.proofingState ?? 0;
  const next = steps.findIndex(([, , doneAt]) => state < doneAt);
  const current = next === -1 ? steps.length : next;
  return steps.map(([name, staff, doneAt], place) => {
    const progress = state >= doneAt ? 3 : place === current && state > 0 ? 1 : 0;
    const day = place - current - 1;
    return { name, days: [day, day + 2], parts: [[pick(staff, chance), progress]] };
  });
}

function toNode(order: ProofingOrderListItem, plan: NodePlan, place: number): ProofingNode {
  const { name, staff = [], days, isShared = false, isFlagged = false } = plan;
  const skus = isShared ? skusOf(order) : [];
  const parts = isShared ? plan.parts.slice(0, skus.length) : plan.parts;
  return {
    id: id('proofing node', order.id, place),
    name,
    isShared,
    isFlagged,
    staff: staff.map((person) => userId(brand, person)),
    planStartTime: at(days[0], '09:00'),
    planEndTime: at(days[1], '18:00'),
    parts: parts.map(([person, progress, remark], i) => ({
      id: id('proofing report', order.id, place, i),
      skuId: skus[i]?.id,
      personId: person ? userId(brand, person) : undefined,
      progress,
      remark,
      log: person ? firstLog(person, progress, days) : [],
    })),
  };
}

/** What has been reported by now, from the first day on. */
function firstLog(person: string, progress: number, [day, end]: NodePlan['days']) {
  const { id: operatorId, headImgUrl } = people().find(({ id }) => id === userId(brand, person))!;
  const entry = (operationType: number, operationTime: string): NodeReportLogDto => ({
    operationType,
    operationTime,
    operatorId,
    operatorName: person,
    operatorAvatar: headImgUrl,
  });
  if (progress === 0) return [];
  const start = entry(0, at(day, '09:20'));
  if (progress === 2) return [start, entry(1, at(day, '11:45'))];
  if (progress === 3) return [start, entry(2, at(day, '16:40'))];
  return [start, { ...entry(3, at(day, '10:05')), endTime: at(end, '18:00') }];
}
