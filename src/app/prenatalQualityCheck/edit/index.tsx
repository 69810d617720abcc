import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function PrenatalQualityCheckEditRoute() {
  return <Placeholder name="PrenatalQualityCheckEdit" />;
}
