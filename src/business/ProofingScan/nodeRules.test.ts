import type { NodeDetailDto } from '@/services/developecenter/proofingOrder';

import { actionsOf } from './nodeRules';

const free = { progress: 0, isContainSelf: true };
const shared = { ...free, multiParticipation: true };
const mine = { chargePersonId: 'me', chargePersonName: '林晓' };

test.each([
  ['nobody has it', free, 'claim'],
  ['nobody has it, and it is for others', { progress: 0 }, null],
  ['my own, not begun', { ...free, ...mine }, 'report'],
  ['my own, done, though the node is running', { ...mine, progress: 3, nodeProgress: 1 }, null],
  ["somebody else's", { ...free, chargePersonId: 'you', chargePersonName: '罗敏' }, null],
  ['shared, nobody has begun', { ...shared, skuDtos: [{}] }, 'claim'],
  ['shared, others have a part', { ...shared, skuDtos: [{ chargePersonName: '罗敏' }] }, 'report'],
  ['shared by others', { ...shared, isContainSelf: false }, null],
  ['shared, my part is done', { ...shared, progress: 3 }, null],
])('%s', (_case, node, expected) => {
  expect(actionsOf(node as NodeDetailDto, 'me')).toBe(expected);
});

test('who is not known yet has nothing', () => {
  expect(actionsOf({ progress: 1 } as NodeDetailDto, undefined)).toBeNull();
});
