import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SampleQualityListRoute() {
  return <Placeholder name="SampleQualityList" />;
}
