import type { NodeDetailDto } from '@/services/developecenter/proofingOrder';
import { asList } from '@/utils/asList';

import { IProgress } from './progress';

/** Who works on a node: one person, or those who share it. */
export function namesOf({ skuDtos, chargePersonName }: NodeDetailDto): string[] {
  const skus = asList(skuDtos);
  const names = skus.length > 0 ? skus.map((sku) => sku.chargePersonName) : [chargePersonName];
  return names.flatMap((name) => name || []);
}

export type NodeAction = 'claim' | 'report';

/** What the signed-in user can do on a node: claim it, or report on it. */
export function actionsOf(node: NodeDetailDto, userId: string | undefined): NodeAction | null {
  const { progress, isContainSelf, multiParticipation, chargePersonId } = node;
  if (progress === IProgress.NOTSTARTED && isContainSelf && namesOf(node).length === 0) {
    return 'claim';
  }
  const isOwn = multiParticipation ? isContainSelf : Boolean(userId) && chargePersonId === userId;
  return isOwn && progress !== IProgress.COMPLETED ? 'report' : null;
}
