import { FallImg } from '@/components/Image/FallImg';
import { CostList } from '@/business/TechPack/CostList';
import { Loaded } from '@/components/Empty/Loaded';
import { TechniqueCard } from '@/business/TechPack/TechniqueCard';
import { getProofingOrderSpecialProcessTabDataProcessOrderId } from '@/services/developecenter/proofingOrder';
import { useLoad } from '@/utils/useLoad';

import { toFixedNumberFloor } from './toFixedNumberFloor';

/** The prints, embroideries and washes of the sample, and what they cost. */
export function SpecialTechnique({ proofingOrderId }: { proofingOrderId: string }) {
  const load = useLoad(
    getProofingOrderSpecialProcessTabDataProcessOrderId,
    proofingOrderId ? { processOrderId: proofingOrderId } : null,
  );
  return (
    <Loaded load={load}>
      {(techniques) => (
        <CostList
          totals={techniques}
          lines={techniques?.specialProcessList}
          toMoney={toFixedNumberFloor}
          renderLine={(technique) => (
            <TechniqueCard
              technique={technique}
              picture={<FallImg url={technique.imageUrl} />}
              toMoney={toFixedNumberFloor}
            />
          )}
        />
      )}
    </Loaded>
  );
}
