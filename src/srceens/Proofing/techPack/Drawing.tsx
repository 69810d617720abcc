import { DrawingPage } from '@/business/TechPack/DrawingPage';
import { Loaded } from '@/components/Empty/Loaded';
import { getProofingOrderIdPatternAttachment } from '@/services/developecenter/proofingOrder';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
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
          files={asList(drawings?.files).map((file) => ({ ...file, url: addressOf(file) }))}
          remark={drawings?.patternAttachmentRemark}
        />
      )}
    </Loaded>
  );
}
