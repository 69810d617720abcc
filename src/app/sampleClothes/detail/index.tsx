import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SampleClothesDetailRoute() {
  return <Placeholder name="SampleClothesDetail" />;
}
