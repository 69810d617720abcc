import { Log } from '@/srceens/oms/TakeOrder/Log';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function LogRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <Log id={id} />;
}
