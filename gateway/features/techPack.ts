import type {
  MaterialReadyInfo,
  postProofingOrderGetSizeInstructe,
  postProofingOrderSetMobileMtDevIsReady,
} from '@/services/developecenter/proofingOrder';

import { drawingsOf, processInstruction, sizeInstruction, sizesOf } from '../data/instructions';
import { bomOf, developedMaterials, materialDetail } from '../data/orderMaterials';
import type { User } from '../data/people';
import { proofingOrdersOf } from '../data/proofingOrders';
import { at, now } from '../data/sample';
import { refuse, type Call, type Feature, type Sent } from '../platform';
import { found } from '../records';

const enumerations: Record<string, { value: number; desc: string }[]> = {
  SizeInstructeMeasurementUnitEnum: [
    { value: 1, desc: '厘米' },
    { value: 2, desc: '英寸' },
  ],
};

const readyMarks = () => new Map<string, MaterialReadyInfo>();

/** How the samples of the brand's proofing orders are made, and what of. */
export const techPack: Feature = ({ data }) => {
  const find = (user: User, orderId: string) =>
    found(proofingOrdersOf(data, user), orderId, '打样单');

  /** In Shanghai, as people read it. */
  const toClock = (time: string) =>
    new Date(Date.parse(time) + 8 * 3_600_000).toISOString().slice(0, 19).replace('T', ' ');

  return {
    'GET /api/developecenter/common/enum-data': ({ query }) => enumerations[query.type] ?? [],

    'GET /api/developecenter/proofing-order/bom-tree-by-order-id/<orderId>': ({
      user,
      params,
    }: Call) => ({ treeList: bomOf(data, find(user, params.orderId)) }),

    'GET /api/developecenter/proofing-order/material-dev-list/<orderId>': ({
      user,
      params,
    }: Call) => developedMaterials(data, find(user, params.orderId)),

    'GET /api/developecenter/proofing-order/material-ready-info/<orderId>': ({
      user,
      params,
    }: Call): MaterialReadyInfo => {
      const { id, proofingState } = find(user, params.orderId);
      const first =
        (proofingState ?? 0) < 5
          ? { mtDevIsReady: 0 }
          : {
              mtDevIsReady: 1,
              mtDevReadyUserName: '唐悦',
              mtDevReayTime: toClock(at(-2, '11:40')),
            };
      return data(readyMarks).get(id) ?? first;
    },

    // 0 sets the mark and 1 takes it back.
    'POST /api/developecenter/proofing-order/set-mobile-mt-dev-is-ready': ({
      user,
      body,
    }: Call<Sent<typeof postProofingOrderSetMobileMtDevIsReady>>) => {
      const { id } = find(user, body.proofingOrderId);
      const mark = {
        mtDevIsReady: body.mtDevIsReady === 0 ? 1 : 0,
        mtDevReadyUserName: user.nickName,
        mtDevReayTime: toClock(now()),
      };
      data(readyMarks).set(id, mark);
      return mark;
    },

    'GET /api/MaterialCenter/material/<id>/detail': ({ params }) =>
      materialDetail(params.id) ?? refuse(404, '物料不存在'),

    'GET /api/developecenter/proofing-order/<id>/pattern-attachment': ({ user, params }: Call) =>
      drawingsOf(find(user, params.id)),

    'POST /api/developecenter/proofing-order/get-size-instructe': ({
      user,
      body,
    }: Call<Sent<typeof postProofingOrderGetSizeInstructe>>) =>
      sizeInstruction(find(user, body.linkId)),

    'GET /api/developecenter/proofing-order/size-instructe-sizes/<id>': () => sizesOf(),

    'GET /api/developecenter/proofing-order/<id>/technology-instructe-by-link-id': ({
      user,
      params,
    }: Call) => processInstruction(find(user, params.id)),
  };
};
