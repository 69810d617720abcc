import { useLocalSearchParams } from 'expo-router';

import { AppointDeliverDetail } from '@/srceens/oms/AppointDeliver/AppointDeliverDetail';

export default function AppointDeliverDetailRoute() {
  const { id, type } = useLocalSearchParams<{ id: string; type?: string }>();
  return <AppointDeliverDetail id={type === 'add' ? null : id} />;
}
