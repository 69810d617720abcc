import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function PrenatalQualityCheckRoute() {
  return <Placeholder name="PrenatalQualityCheck" />;
}
