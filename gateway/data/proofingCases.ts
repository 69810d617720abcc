import type { ProofingOrderListItem } from '@/services/developecenter/proofingOrder';

import type { Data } from '../platform';
import type { NodePlan } from './proofingNodes';
import { proofingOrders } from './proofingOrders';
import { skusOf } from './proofingSkus';

/** Tasks of 林晓 in every state, alone and shared by SKU. */
const ownTasks: NodePlan[] = [
  {
    name: '物料准备',
    days: [-1, 1],
    parts: [['林晓', 1, '里料还差 2 米，供应商今天下午补发。']],
  },
  { name: '纸样制作', days: [-3, -1], isFlagged: true, parts: [['江一帆', 2]] },
  { name: '样衣裁剪', days: [-2, -1], isFlagged: true, parts: [['林晓', 2]] },
  {
    name: '样衣缝制',
    days: [-1, 2],
    isShared: true,
    staff: ['林晓', '罗敏'],
    parts: [
      ['林晓', 1],
      ['罗敏', 1],
      [null, 0],
    ],
  },
  {
    name: '后道整理',
    days: [-1, 3],
    isShared: true,
    parts: [
      ['林晓', 0],
      ['林晓', 0],
      ['林晓', 3],
    ],
  },
  { name: '样衣跟单', staff: ['林晓', '苏雨桐'], days: [2, 4], parts: [[null, 0]] },
];

/** Tasks of an order of which 林晓 has none yet. She can claim some of them. */
const unclaimedTasks: NodePlan[] = [
  { name: '物料准备', staff: ['林晓', '唐悦'], days: [0, 1], parts: [[null, 0]] },
  { name: '纸样制作', days: [-1, 1], parts: [['许文静', 2]] },
  { name: '样衣裁剪', days: [-3, -1], isFlagged: true, parts: [['郑凯', 1]] },
  {
    name: '样衣缝制',
    staff: ['林晓', '罗敏', '方圆'],
    days: [0, 2],
    isShared: true,
    parts: [
      [null, 0],
      [null, 0],
      [null, 0],
    ],
  },
  { name: '样衣跟单', staff: ['苏雨桐'], days: [2, 4], parts: [[null, 0]] },
];

/** Two of the newest orders, in which 林晓 meets every case. */
export function caseOrders() {
  const [own, unclaimed] = proofingOrders()
    .slice(0, 50)
    .filter((order) => order.auditState === 3 && skusOf(order).length === 3);
  return { own, unclaimed };
}

export function casesOf(data: Data, { id }: ProofingOrderListItem): NodePlan[] | undefined {
  const { own, unclaimed } = data(caseOrders);
  if (id === own.id) return ownTasks;
  if (id === unclaimed.id) return unclaimedTasks;
}
