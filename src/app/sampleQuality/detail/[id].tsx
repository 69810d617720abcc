import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SampleQualityDetailRoute() {
  return <Placeholder name="SampleQualityDetail" />;
}
