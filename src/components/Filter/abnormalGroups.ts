import { sum } from 'es-toolkit';

import type { AbnormalNodeCounts } from '@/services/oms/productionFollowUp';

export type AbnormalGroup = {
  id: string;
  /** What the platform is asked for. */
  value: string;
  /** With the count. */
  name: string;
  nodes: { id: string; name: string }[];
};

/** What can go wrong in production, and how often it has: with whole orders, or at one of the nodes. */
export function abnormalGroups({ datas }: AbnormalNodeCounts): AbnormalGroup[] {
  const counts = new Map<string, number>();
  for (const [node, count] of (datas?.节点异常 ?? []).flatMap(Object.entries<number>)) {
    counts.set(node, (counts.get(node) ?? 0) + count);
  }
  const nodes = [...counts].map(([node, count]) => ({ id: node, name: `${node}(${count})` }));
  const total = sum([...counts.values()]);
  const orders = datas?.整单异常?.[0]?.AbnormalCount ?? 0;
  return [
    { id: 'all', value: '', name: '全部', nodes: [] },
    { id: 'total', value: '整单异常', name: `整单异常(${orders})`, nodes: [] },
    { id: 'single', value: '节点异常', name: `节点异常(${total})`, nodes },
  ];
}
