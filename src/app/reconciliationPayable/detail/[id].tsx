import { useLocalSearchParams } from 'expo-router';

import { PayableDetail } from '@/srceens/Payable/PayableDetail';

export default function PayableDetailRoute() {
  const { id, isBeingPaid } = useLocalSearchParams<{ id: string; isBeingPaid?: string }>();
  return <PayableDetail key={id} id={id} isBeingPaid={isBeingPaid === 'true'} />;
}
