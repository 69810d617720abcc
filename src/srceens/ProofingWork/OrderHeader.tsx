import { useStore } from 'zustand';

import { ProofingBaseInfo } from '@/business/ProofingScan/ProofingBaseInfo';
import { RetryLine } from '@/components/Empty/RetryLine';
import {
  postProofingOrderBasicData,
  type ArchiveDto,
  type ProofingOrderBasicData,
} from '@/services/developecenter/proofingOrder';
import { proofingScanStore } from '@/store/proofingScanStore';
import { addressOf } from '@/utils/addressOf';
import { useLoad } from '@/utils/useLoad';

/** The order that a page is about. Unless it is the scanned one, it is loaded here. */
export function OrderHeader({ proofingOrderId }: { proofingOrderId: string }) {
  const scanned = useStore(proofingScanStore, ({ scanDetail }) => scanDetail?.archiveDto);
  const isScanned = scanned?.poId === proofingOrderId;
  const load = useLoad(postProofingOrderBasicData, isScanned ? null : { proofingOrderId });
  const own = load.data ? toArchive(load.data) : null;
  return (
    <>
      <ProofingBaseInfo order={isScanned ? scanned : own} />
      {load.failure && <RetryLine onRetry={load.reload} />}
    </>
  );
}

function toArchive({ id, proofingOrder, basicData }: ProofingOrderBasicData): ArchiveDto {
  return {
    poId: id,
    poCode: proofingOrder?.proofingCode,
    templateTypeName: proofingOrder?.templateTypeName,
    raId: basicData?.id ?? '',
    raCode: basicData?.sampleCode,
    raName: basicData?.sampleName,
    designer: basicData?.designer,
    imgUrl: addressOf(basicData?.image),
  };
}
