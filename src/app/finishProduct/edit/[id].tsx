import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function FinishProductEditRoute() {
  return <Placeholder name="FinishProductEdit" />;
}
