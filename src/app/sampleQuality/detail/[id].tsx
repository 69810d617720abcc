import { useLocalSearchParams } from 'expo-router';

import { OtherQcDetail } from '@/srceens/OtherQualityCheck/OtherQcDetail';
import { sample } from '@/srceens/OtherQualityCheck/sample';

export default function SampleQcDetailRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <OtherQcDetail key={id} kind={sample} id={id} />;
}
