import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ProofingDetailRoute() {
  return <Placeholder name="ProofingDetail" />;
}
