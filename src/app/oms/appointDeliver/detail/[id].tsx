import { AppointDeliverDetail } from '@/srceens/oms/AppointDeliver/AppointDeliverDetail';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function AppointDeliverDetailRoute() {
  const { id = '', type } = useRouteTexts<'id' | 'type'>();
  return <AppointDeliverDetail id={type === 'add' ? null : id} />;
}
