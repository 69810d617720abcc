import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ApplyForPaymentSuccessRoute() {
  return <Placeholder name="ApplyForPaymentSuccess" />;
}
