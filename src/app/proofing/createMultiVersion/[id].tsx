import { CreateMultiVersion } from '@/srceens/ProofingWork/version/CreateMultiVersion';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function CreateMultiVersionRoute() {
  const { proofingOrderId = '', raId = '' } = useRouteTexts<'proofingOrderId' | 'raId'>();
  return <CreateMultiVersion key={proofingOrderId} proofingOrderId={proofingOrderId} raId={raId} />;
}
