import {
  defaultCuttingRequirements,
  defaultSubsequentProcess,
} from '@/components/RichText/defaultTexts';
import { Loaded } from '@/components/Empty/Loaded';
import { ProcessPage } from '@/business/TechPack/ProcessPage';
import { readRichText } from '@/business/TechPack/richText';
import {
  getProofingOrderIdTechnologyInstructeByLinkId,
  type ProofingTechnologyInstructe,
} from '@/services/developecenter/proofingOrder';
import { addressOf } from '@/utils/addressOf';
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
          pictures={(instruction?.technologyInstructeImages ?? []).map((image) => ({
            url: addressOf(image.imgFile),
            markers: image.technologyInstructeImageDetails,
          }))}
          files={(instruction?.technologyInstructeAttachmentRegions?.[0]?.files ?? []).map(
            (file) => ({ uri: addressOf(file) }),
          )}
        />
      )}
    </Loaded>
  );
}

function toInstructions({
  cuttingRequirements: cutting,
  subsequentProcess: finishing,
  acceptanceCriteria: acceptance,
}: ProofingTechnologyInstructe) {
  return [
    { label: '裁剪要求', desc: cutting ? readRichText(cutting) : defaultCuttingRequirements },
    { label: '后道工序', desc: finishing ? readRichText(finishing) : defaultSubsequentProcess },
    { label: '验收标准', desc: readRichText(acceptance) },
  ];
}
