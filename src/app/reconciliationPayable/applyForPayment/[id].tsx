import { ApplyForPayment } from '@/srceens/Payable/payment/ApplyForPayment';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function ApplyForPaymentRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <ApplyForPayment key={id} id={id} />;
}
