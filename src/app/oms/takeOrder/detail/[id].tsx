import { TakeOrderDetail } from '@/srceens/oms/TakeOrder/TakeOrderDetail';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function TakeOrderDetailRoute() {
  const { id = '', takeId = id } = useRouteTexts<'id' | 'takeId'>();
  return <TakeOrderDetail id={takeId} />;
}
