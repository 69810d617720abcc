import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SampleStorageRoute() {
  return <Placeholder name="SampleStorage" />;
}
