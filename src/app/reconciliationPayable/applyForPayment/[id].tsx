import { ApplyForPayment } from '@/srceens/Payable/payment/ApplyForPayment';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function ApplyForPaymentRoute() {
  const { id = '', chosen } = useRouteTexts<'id' | 'chosen'>();
  return <ApplyForPayment key={id} id={id} chosen={chosen?.split('\n')} />;
}
