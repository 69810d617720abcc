import { SampleStorage } from '@/srceens/ProofingWork/storage/SampleStorage';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function SampleStorageRoute() {
  const { proofingOrderId = '', raId = '' } = useRouteTexts<'proofingOrderId' | 'raId'>();
  return <SampleStorage key={proofingOrderId} proofingOrderId={proofingOrderId} raId={raId} />;
}
