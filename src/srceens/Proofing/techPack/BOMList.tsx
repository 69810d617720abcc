import { FallImg } from '@/components/Image/FallImg';
import { Loaded } from '@/components/Empty/Loaded';
import type { Material } from '@/business/TechPack/material';
import { MaterialPage } from '@/business/TechPack/MaterialPage';
import {
  getProofingOrderBomTreeByOrderIdProofingOrderId,
  type ProofingBomLine,
} from '@/services/developecenter/proofingOrder';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

/** The bill of materials of an order. */
export function BOMList({ proofingOrderId }: { proofingOrderId: string }) {
  const load = useLoad(
    getProofingOrderBomTreeByOrderIdProofingOrderId,
    proofingOrderId ? { proofingOrderId } : null,
  );
  return (
    <Loaded load={load}>
      {(bill) => (
        <MaterialPage
          materials={asList(bill?.treeList).map(toMaterial)}
          renderPicture={({ imgUrl }) => <FallImg url={imgUrl} />}
        />
      )}
    </Loaded>
  );
}

const toMaterial = (line: ProofingBomLine): Material => ({
  ...line,
  imgUrl: line.mtImageUrl,
  typeKey: line.mtTypeId,
  colors: line.colorGroups,
  amounts: line.specSizeShapeGroups,
});
