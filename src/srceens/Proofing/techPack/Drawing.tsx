import { DrawingPage } from '@/business/TechPack/DrawingPage';
import { addressOf } from '@/business/TechPack/files';
import { Loaded } from '@/components/Empty/Loaded';
import { getProofingOrderIdPatternAttachment } from '@/services/developecenter/proofingOrder';
import { useLoad } from '@/utils/useLoad';

export function Drawing({ proofingOrderId }: { proofingOrderId: string }) {
  const load = useLoad(
    getProofingOrderIdPatternAttachment,
    proofingOrderId ? { id: proofingOrderId } : null,
  );
  return (
    <Loaded load={load}>
      {(drawings) => (
        <DrawingPage
          files={(drawings?.files ?? []).map((file) => ({ ...file, url: addressOf(file) }))}
          remark={drawings?.patternAttachmentRemark || null}
        />
      )}
    </Loaded>
  );
}
