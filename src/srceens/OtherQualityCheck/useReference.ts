import { useStyleInstructions } from '@/business/QualityCheck/useStyleInstructions';
import {
  getProofingOrderBomTreeByOrderIdProofingOrderId,
  getProofingOrderIdTechnologyInstructeByLinkId,
  postProofingOrderGetLatestValidProofingOrder,
  postProofingOrderGetSizeInstructe,
} from '@/services/developecenter/proofingOrder';
import { getStandardInfoPackageBomTreeByProductIdProductId } from '@/services/developecenter/standardInfoPackage';
import { together } from '@/utils/together';
import { useLoad } from '@/utils/useLoad';

import { FROM_ORDER, isOrder, type QcKind } from './kind';

type Id = string | null | undefined;

type Question = { subjectId: Id; orderId: Id; originType: number | '' | undefined };

/** What is known of the subject of a check, and of how it is to be made. */
export function useReference(kind: QcKind, { subjectId, orderId, originType }: Question) {
  const subject = useLoad(kind.loadSubject, subjectId ? { id: subjectId } : null);
  const ofStyle = useStyle(kind.isStyle ? subjectId : null);
  const isOrdered = originType === FROM_ORDER;
  const ofSample = useSample(
    kind.isStyle || isOrdered ? null : subjectId,
    !kind.isStyle && isOrdered && subjectId ? orderId : null,
  );
  const sizes = { ...subject, data: subject.data?.sizes };
  return { subject, ...(kind.isStyle ? ofStyle : { ...ofSample, sizes }) };
}

export type Reference = ReturnType<typeof useReference>;

function useStyle(productId: Id) {
  const { size, sizes, technology } = useStyleInstructions(productId);
  const materials = useLoad(
    getStandardInfoPackageBomTreeByProductIdProductId,
    productId ? { productId } : null,
  );
  return {
    size,
    sizes,
    technology: { ...together(size, technology), data: technology.data },
    materials,
  };
}

/** A sample is made as its proofing order says, or else as the latest valid one of its archive does. */
function useSample(researchArchiveId: Id, orderId: Id) {
  const latest = useLoad(
    postProofingOrderGetLatestValidProofingOrder,
    researchArchiveId ? { researchArchiveId } : null,
  );
  const id = [orderId, latest.data?.id].find(isOrder);
  const size = useLoad(postProofingOrderGetSizeInstructe, id ? { linkId: id } : null);
  const technology = useLoad(getProofingOrderIdTechnologyInstructeByLinkId, id ? { id } : null);
  const materials = useLoad(
    getProofingOrderBomTreeByOrderIdProofingOrderId,
    id ? { proofingOrderId: id } : null,
  );
  return {
    size: { ...together(latest, size), data: size.data },
    technology: { ...together(latest, technology), data: technology.data },
    materials: { ...together(latest, materials), data: materials.data },
  };
}
