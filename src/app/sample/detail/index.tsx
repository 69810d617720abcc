import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SampleArchiveDetailRoute() {
  return <Placeholder name="SampleArchiveDetail" />;
}
