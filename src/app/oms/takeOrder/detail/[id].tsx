import { useLocalSearchParams } from 'expo-router';

import { TakeOrderDetail } from '@/srceens/oms/TakeOrder/TakeOrderDetail';

export default function TakeOrderDetailRoute() {
  const { id, takeId = id } = useLocalSearchParams<{ id: string; takeId?: string }>();
  return <TakeOrderDetail id={takeId} />;
}
