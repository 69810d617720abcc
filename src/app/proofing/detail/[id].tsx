import { ProofingDetail } from '@/srceens/Proofing/ProofingDetail';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function ProofingDetailRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  // Another order is another screen: nothing typed or open stays for it.
  return <ProofingDetail key={id} proofingOrderId={id} />;
}
