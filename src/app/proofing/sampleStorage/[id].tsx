import { useLocalSearchParams } from 'expo-router';

import { SampleStorage } from '@/srceens/ProofingWork/storage/SampleStorage';

export default function SampleStorageRoute() {
  const { proofingOrderId, raId } = useLocalSearchParams<{
    proofingOrderId: string;
    raId: string;
  }>();
  return <SampleStorage key={proofingOrderId} proofingOrderId={proofingOrderId} raId={raId} />;
}
