import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function FinishProductSaveSuccessRoute() {
  return <Placeholder name="FinishProductSaveSuccess" />;
}
