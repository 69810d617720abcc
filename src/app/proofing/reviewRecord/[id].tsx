import { ReviewRecord } from '@/srceens/ProofingWork/review/ReviewRecord';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function ReviewRecordRoute() {
  const { proofingOrderId = '', raId = '' } = useRouteTexts<'proofingOrderId' | 'raId'>();
  return <ReviewRecord key={proofingOrderId} proofingOrderId={proofingOrderId} raId={raId} />;
}
