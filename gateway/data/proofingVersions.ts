import type {
  ProofingOrder,
  ProofingOrderListItem,
  ProofingSku,
} from '@/services/developecenter/proofingOrder';

/** What was decided for an order when it was made as a new version of another. */
type Version = { proofingOrder: Partial<ProofingOrder>; qtys: ProofingSku[] };

const versions = new WeakMap<ProofingOrderListItem, Version>();

export const versionOf = (order: ProofingOrderListItem) => versions.get(order);

export const keepVersion = (order: ProofingOrderListItem, version: Version) =>
  void versions.set(order, version);
