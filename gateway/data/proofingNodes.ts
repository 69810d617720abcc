import type { ProofingOrderListItem } from '@/services/developecenter/proofingOrder';

import type { Data } from '../platform';
import { brand, userId } from './people';
import { at, id, pick, shuffle } from './sample';

/** One step of a proofing order. Progress is 0 not started, 1 in progress, 2 paused, 3 completed. */
export type ProofingNode = {
  id: string;
  name: string;
  personId: string;
  progress: number;
  planStartTime: string;
  planEndTime: string;
  actualStartTime?: string;
  actualEndTime?: string;
};

const nodes = () => new Map<string, ProofingNode[]>();

/** The steps of an order, always the same at first. */
export function nodesOf(data: Data, order: ProofingOrderListItem): ProofingNode[] {
  const own = data(nodes).get(order.id) ?? firstNodes(order);
  data(nodes).set(order.id, own);
  return own;
}

/** The step, who may do it, and the state of the order (of 17) in which it is done. */
const steps: [name: string, people: string[], doneAt: number][] = [
  ['物料准备', ['唐悦', '吴珊'], 5],
  ['纸样制作', ['江一帆', '许文静'], 10],
  ['样衣裁剪', ['郑凯'], 12],
  ['样衣缝制', ['罗敏', '方圆'], 15],
  ['样衣跟单', ['林晓', '陆川'], 16],
];

function firstNodes({ id: orderId, proofingState = 0 }: ProofingOrderListItem): ProofingNode[] {
  const chance = shuffle(parseInt(orderId.slice(0, 6), 16));
  const current = steps.findIndex(([, , doneAt]) => (proofingState ?? 0) < doneAt);
  return steps.map(([name, people], i) => {
    const isDone = current === -1 || i < current;
    const isRunning = i === current && (proofingState ?? 0) > 0;
    const day = i - (current === -1 ? steps.length : current);
    return {
      id: id('proofing node', orderId, i),
      name,
      personId: userId(brand, pick(people, chance)),
      progress: isDone ? 3 : isRunning ? 1 : 0,
      planStartTime: at(day, '09:00'),
      planEndTime: at(day + 1, '18:00'),
      actualStartTime: isDone || isRunning ? at(day, '09:20') : undefined,
      actualEndTime: isDone ? at(day, `${15 + (chance % 4)}:40`) : undefined,
    };
  });
}
