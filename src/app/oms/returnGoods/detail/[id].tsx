import { useLocalSearchParams } from 'expo-router';

import { ReturnGoodsDetail } from '@/srceens/oms/ReturnGoods/ReturnGoodsDetail';

export default function ReturnGoodsDetailRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <ReturnGoodsDetail id={id} />;
}
