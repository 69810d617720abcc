import type { postProofingOrderPageList } from '@/services/developecenter/proofingOrder';

import { brand } from '../data/people';
import { proofingOrders } from '../data/proofingOrders';
import { pagedList } from '../pagedList';
import type { Call, Feature, Sent } from '../platform';

export const proofing: Feature = ({ data }) => ({
  'POST /api/developecenter/proofing-order/page-list': ({
    user,
    body,
  }: Call<Sent<typeof postProofingOrderPageList>>) =>
    pagedList(user.tenant === brand ? data(proofingOrders) : [], body),
});
