import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SampleQualityEditRoute() {
  return <Placeholder name="SampleQualityEdit" />;
}
