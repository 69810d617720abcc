import { PayableDetail } from '@/srceens/Payable/PayableDetail';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function PayableDetailRoute() {
  const { id = '', isBeingPaid } = useRouteTexts<'id' | 'isBeingPaid'>();
  return <PayableDetail key={id} id={id} isBeingPaid={isBeingPaid === 'true'} />;
}
