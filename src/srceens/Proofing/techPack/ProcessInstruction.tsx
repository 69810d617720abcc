import { toInstructions, toMarkedPictures } from '@/business/TechPack/instructions';
import { ProcessPage } from '@/business/TechPack/ProcessPage';
import { Loaded } from '@/components/Empty/Loaded';
import { getProofingOrderIdTechnologyInstructeByLinkId } from '@/services/developecenter/proofingOrder';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

export function ProcessInstruction({ proofingOrderId }: { proofingOrderId: string }) {
  const load = useLoad(
    getProofingOrderIdTechnologyInstructeByLinkId,
    proofingOrderId ? { id: proofingOrderId } : null,
  );
  return (
    <Loaded load={load}>
      {(instruction) => (
        <ProcessPage
          instructions={toInstructions(instruction ?? {})}
          categories={instruction?.technologyInstructeCategories}
          pictures={toMarkedPictures(instruction ?? {})}
          files={asList(instruction?.technologyInstructeAttachmentRegions?.[0]?.files).map(
            (file) => ({ uri: addressOf(file) }),
          )}
        />
      )}
    </Loaded>
  );
}
