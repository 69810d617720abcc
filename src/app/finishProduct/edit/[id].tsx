import { FinishProductEdit } from '@/srceens/FinishProduct/editor/FinishProductEdit';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function FinishProductEditRoute() {
  const { id = '', type } = useRouteTexts<'id' | 'type'>();
  return <FinishProductEdit key={`${type} ${id}`} id={id} isEdit={type === 'edit'} />;
}
