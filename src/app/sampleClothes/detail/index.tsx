import { useLocalSearchParams } from 'expo-router';

import { SampleClothesDetail } from '@/srceens/SampleCirculate/SampleClothesDetail';

export default function SampleClothesDetailRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <SampleClothesDetail key={id} id={id} />;
}
