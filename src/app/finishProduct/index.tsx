import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function FinishProductRoute() {
  return <Placeholder name="FinishProduct" />;
}
