import { sortBy, uniqBy } from 'es-toolkit';

import type { ProofingOrderBasicData, ProofingSku } from '@/services/developecenter/proofingOrder';
import type { ReEditRequest } from '@/services/developecenter/researchArchiveReview';
import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';
import { asList } from '@/utils/asList';

import type { ProofingSkuLine } from '../useSkuLines';

/** A choice that was cleared is the empty text. */
export type VersionValues = {
  orderRadios: number[];
  proofingNodeIds: string[];
  templateTypeId?: string;
  proofingModeId?: string;
  revisionReason?: string;
  dataList: ProofingSkuLine[];
};

export const sortTypes = (types: BasicDataItem[]) =>
  sortBy(types, [({ basicDataSort }) => basicDataSort ?? 0]);

/** The type that follows the order's own. The last type is proposed only if the order has it already. */
export function proposedType(types: BasicDataItem[], current: string | null | undefined) {
  const place = types.findIndex(({ id }) => id === current);
  return types[place + 2 < types.length ? place + 1 : place]?.id;
}

/** The new version starts from the order as it is, with the next type. */
export function toValues(
  { proofingOrder, qtys }: ProofingOrderBasicData,
  types: BasicDataItem[],
): VersionValues {
  return {
    orderRadios: [],
    proofingNodeIds: [],
    templateTypeId: proposedType(types, proofingOrder?.templateTypeId),
    proofingModeId: proofingOrder?.proofingModeId ?? undefined,
    revisionReason: proofingOrder?.revisionReason ?? undefined,
    dataList: uniqBy(asList(qtys), ({ colorId, shapeCode, sizeCode }) =>
      [colorId, shapeCode, sizeCode].join('-'),
    ),
  };
}

/** The first thing that is missing, in the words of a message. */
export function missingIn({ templateTypeId, proofingModeId }: VersionValues): string | undefined {
  if (!templateTypeId) return '请选择样板类型';
  if (!proofingModeId) return '请选择打样方式';
}

type Place = Pick<ReEditRequest, 'researchArchiveId' | 'proofingOrderId'>;

export function toRequest(values: VersionValues, place: Place, isAudit: boolean): ReEditRequest {
  const { orderRadios, proofingNodeIds, dataList } = values;
  const { templateTypeId = '', proofingModeId = '', revisionReason } = values;
  return {
    ...place,
    isAudit,
    proofingRadio: { orderRadios },
    proofingNode: { proofingNodeIds },
    proofingAdjustInfo: { templateTypeId, proofingModeId, revisionReason },
    proofingSkus: dataList.map((line): ProofingSku => ({ ...line, qty: line.qty || 0 })),
  };
}
