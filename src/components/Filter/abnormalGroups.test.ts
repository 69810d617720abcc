import type { AbnormalNodeCounts } from '@/services/oms/productionFollowUp';

import { abnormalGroups } from './abnormalGroups';

test.each<AbnormalNodeCounts & { groups: string[]; nodes: string[] }>([
  {
    datas: {
      整单异常: [{ AbnormalCount: 3 }, { AbnormalCount: 8 }],
      节点异常: [
        { 裁剪: 2, 缝制: 4 },
        { 尾查: 2, 缝制: 1 },
      ],
    },
    groups: ['全部', '整单异常(3)', '节点异常(9)'],
    nodes: ['裁剪(2)', '缝制(5)', '尾查(2)'],
  },
  { datas: { 节点异常: null }, groups: ['全部', '整单异常(0)', '节点异常(0)'], nodes: [] },
  { datas: null, groups: ['全部', '整单异常(0)', '节点异常(0)'], nodes: [] },
])('counts $groups', ({ datas, groups, nodes }) => {
  const found = abnormalGroups({ datas });
  expect(found.map(({ name }) => name)).toEqual(groups);
  expect(found[2].nodes.map(({ name }) => name)).toEqual(nodes);
});
