import { useLocalSearchParams } from 'expo-router';

import { Log } from '@/srceens/oms/TakeOrder/Log';

export default function LogRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <Log id={id} />;
}
