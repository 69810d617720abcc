import { ReturnGoodsReport } from '@/srceens/oms/ReturnGoods/ReturnGoodsReport';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function ReturnGoodsReportRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <ReturnGoodsReport id={id} />;
}
