import { SampleReview } from '@/srceens/ProofingWork/review/SampleReview';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function SampleReviewRoute() {
  const {
    proofingOrderId = '',
    raId = '',
    recordId,
  } = useRouteTexts<'proofingOrderId' | 'raId' | 'recordId'>();
  return (
    <SampleReview
      key={`${proofingOrderId} ${recordId}`}
      proofingOrderId={proofingOrderId}
      raId={raId}
      recordId={recordId}
    />
  );
}
