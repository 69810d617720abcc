import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SampleRoute() {
  return <Placeholder name="Sample" />;
}
