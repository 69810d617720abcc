import { useLocalSearchParams } from 'expo-router';

import { ApplyForPayment } from '@/srceens/Payable/payment/ApplyForPayment';

export default function ApplyForPaymentRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <ApplyForPayment key={id} id={id} />;
}
