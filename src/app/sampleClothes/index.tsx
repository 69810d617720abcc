import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SampleClothesListRoute() {
  return <Placeholder name="SampleClothesList" />;
}
