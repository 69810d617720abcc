import { useLocalSearchParams } from 'expo-router';

import { FinishProductDetail } from '@/srceens/FinishProduct/FinishProductDetail';

export default function FinishProductDetailRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <FinishProductDetail key={id} id={id} />;
}
