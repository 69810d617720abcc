import { useLocalSearchParams } from 'expo-router';

import { CreateMultiVersion } from '@/srceens/ProofingWork/version/CreateMultiVersion';

export default function CreateMultiVersionRoute() {
  const { proofingOrderId, raId } = useLocalSearchParams<{
    proofingOrderId: string;
    raId: string;
  }>();
  return <CreateMultiVersion key={proofingOrderId} proofingOrderId={proofingOrderId} raId={raId} />;
}
