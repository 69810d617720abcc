import type {
  AssignedSample,
  postProofingOrderBasicData,
  postProofingOrderGetLatestValidProofingOrder,
  postProofingOrderGetNoAssingOrderCode,
  postProofingOrderPageList,
  postProofingOrderSaveAssign,
  postProofingOrderSaveDeliver,
  ProofingOrderBasicData,
} from '@/services/developecenter/proofingOrder';

import { people, type User } from '../data/people';
import { proofingOrdersOf, states, writtenOrderOf } from '../data/proofingOrders';
import { keepDelivery, proofingRecord } from '../data/proofingRecords';
import { assignmentOf, toShares } from '../data/proofingShares';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Feature, type Sent } from '../platform';
import { found } from '../records';

/** By the group that has delivered its work: the state that the order has reached at least. */
const delivered = [3, 2, 8, 10, 12, 15];

/** The brand's proofing orders, with their assignment and delivery. */
export const proofing: Feature = ({ data }) => {
  const find = (user: User, orderId: string) =>
    found(proofingOrdersOf(data, user), orderId, '打样单');

  type Orders = Sent<typeof postProofingOrderGetNoAssingOrderCode>;
  const findAll = ({ user, body }: Call<Orders>) =>
    body.proofingOrderIds.map((orderId) => find(user, orderId));

  function findAudited(call: Call<Orders>) {
    const orders = findAll(call);
    if (orders.some(({ auditState }) => auditState !== 3)) refuse(400, '打样单未审核');
    return orders;
  }

  function moveOn(order: ReturnType<typeof find>, least: number) {
    order.proofingState = Math.max(order.proofingState ?? 0, least);
    order.proofingStateValue = states[order.proofingState];
  }

  return {
    'POST /api/developecenter/proofing-order/page-list': ({
      user,
      body,
    }: Call<Sent<typeof postProofingOrderPageList>>) =>
      pagedList(proofingOrdersOf(data, user), body),

    'POST /api/developecenter/proofing-order/basic-data': ({
      user,
      body,
    }: Call<Sent<typeof postProofingOrderBasicData>>): ProofingOrderBasicData =>
      proofingRecord(find(user, body.proofingOrderId)),

    'POST /api/developecenter/proofing-order/get-latest-valid-proofing-order': ({
      body,
    }: Call<Sent<typeof postProofingOrderGetLatestValidProofingOrder>>) => {
      const order = writtenOrderOf(data, body.researchArchiveId);
      return order ? proofingRecord(order) : { id: '00000000-0000-0000-0000-000000000000' };
    },

    'POST /api/developecenter/proofing-order/get-no-assing-order-code': (call: Call<Orders>) =>
      findAll(call)
        .filter((order) => assignmentOf(data, order).groups.size === 0)
        .map(({ proofingCode }) => proofingCode),

    'POST /api/developecenter/proofing-order/get-assign-info-by-order-ids': (call: Call<Orders>) =>
      findAll(call).map((order) => ({ proofingOrderId: order.id, skuQtys: toShares(order) })),

    'POST /api/developecenter/proofing-order/get-assign-sample-detail': (
      call: Call<Orders>,
    ): AssignedSample[] => findAll(call).flatMap((order) => assignmentOf(data, order).samples),

    'POST /api/developecenter/proofing-order/save-assign': (
      call: Call<Sent<typeof postProofingOrderSaveAssign>>,
    ) => {
      const { assignGroup, linkIds, assignSamples } = call.body;
      const staff = linkIds.map(
        (linkId) => data(people).find(({ id }) => id === linkId) ?? refuse(400, '员工不存在'),
      );
      for (const order of findAudited(call)) {
        const assignment = assignmentOf(data, order);
        assignment.groups.set(assignGroup, linkIds);
        if (assignGroup === 5) {
          assignment.samples = staff.map(({ id: linkId, nickName }) => ({
            linkId,
            linkName: nickName,
            orders: assignSamples.find((sample) => sample.linkId === linkId)?.orders ?? [
              { proofingOrderId: order.id, skuQtys: toShares(order) },
            ],
          }));
        }
        moveOn(order, 1);
      }
    },

    'POST /api/developecenter/proofing-order/save-deliver': (
      call: Call<Sent<typeof postProofingOrderSaveDeliver>>,
    ) => {
      const { deliverType, deliverTime } = call.body;
      for (const order of findAudited(call)) {
        if (assignmentOf(data, order).groups.size === 0) refuse(400, '打样单未指派');
        moveOn(order, delivered[deliverType]);
        keepDelivery(order, deliverType, deliverTime);
      }
    },
  };
};
