import { FinishProductSaveSuccess } from '@/srceens/FinishProduct/FinishProductSaveSuccess';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function FinishProductSaveSuccessRoute() {
  const { id = '', type } = useRouteTexts<'id' | 'type'>();
  return <FinishProductSaveSuccess id={id} isNew={type !== 'edit'} />;
}
