import { useLocalSearchParams } from 'expo-router';

import { ProofingDetail } from '@/srceens/Proofing/ProofingDetail';

export default function ProofingDetailRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  // Another order is another screen: nothing typed or open stays for it.
  return <ProofingDetail key={id} proofingOrderId={id} />;
}
