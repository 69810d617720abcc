import { useLocalSearchParams } from 'expo-router';

import { OtherQcDetail } from '@/srceens/OtherQualityCheck/OtherQcDetail';
import { prenatal } from '@/srceens/OtherQualityCheck/prenatal';

export default function PrenatalQcDetailRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <OtherQcDetail key={id} kind={prenatal} id={id} />;
}
