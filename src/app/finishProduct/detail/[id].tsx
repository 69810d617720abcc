import { FinishProductDetail } from '@/srceens/FinishProduct/FinishProductDetail';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function FinishProductDetailRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <FinishProductDetail key={id} id={id} />;
}
