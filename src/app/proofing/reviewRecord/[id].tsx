import { useLocalSearchParams } from 'expo-router';

import { ReviewRecord } from '@/srceens/ProofingWork/review/ReviewRecord';

export default function ReviewRecordRoute() {
  const { proofingOrderId, raId } = useLocalSearchParams<{
    proofingOrderId: string;
    raId: string;
  }>();
  return <ReviewRecord key={proofingOrderId} proofingOrderId={proofingOrderId} raId={raId} />;
}
