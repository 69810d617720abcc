import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ProofingRoute() {
  return <Placeholder name="Proofing" />;
}
