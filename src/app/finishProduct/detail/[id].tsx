import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function FinishProductDetailRoute() {
  return <Placeholder name="FinishProductDetail" />;
}
