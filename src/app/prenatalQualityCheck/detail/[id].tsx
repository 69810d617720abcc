import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function PrenatalQualityCheckDetailRoute() {
  return <Placeholder name="PrenatalQualityCheckDetail" />;
}
