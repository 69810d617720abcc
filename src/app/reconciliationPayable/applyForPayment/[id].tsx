import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ApplyForPaymentRoute() {
  return <Placeholder name="ApplyForPayment" />;
}
