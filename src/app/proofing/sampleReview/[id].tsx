import { useLocalSearchParams } from 'expo-router';

import { SampleReview } from '@/srceens/ProofingWork/review/SampleReview';

export default function SampleReviewRoute() {
  const { proofingOrderId, raId, recordId } = useLocalSearchParams<{
    proofingOrderId: string;
    raId: string;
    recordId?: string;
  }>();
  return (
    <SampleReview
      key={`${proofingOrderId} ${recordId}`}
      proofingOrderId={proofingOrderId}
      raId={raId}
      recordId={recordId}
    />
  );
}
