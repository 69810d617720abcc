import { useLocalSearchParams } from 'expo-router';

import { SampleArchiveDetail } from '@/srceens/Sample/SampleArchiveDetail';

export default function SampleArchiveDetailRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <SampleArchiveDetail key={id} id={id} />;
}
