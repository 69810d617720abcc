import { useLocalSearchParams } from 'expo-router';

import { ReturnGoodsReport } from '@/srceens/oms/ReturnGoods/ReturnGoodsReport';

export default function ReturnGoodsReportRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <ReturnGoodsReport id={id} />;
}
