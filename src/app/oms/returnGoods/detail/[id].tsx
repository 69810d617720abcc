import { ReturnGoodsDetail } from '@/srceens/oms/ReturnGoods/ReturnGoodsDetail';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function ReturnGoodsDetailRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <ReturnGoodsDetail id={id} />;
}
