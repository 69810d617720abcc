import { useLocalSearchParams } from 'expo-router';

import { OtherQcEdit } from '@/srceens/OtherQualityCheck/editor/OtherQcEdit';
import { prenatal } from '@/srceens/OtherQualityCheck/prenatal';

export default function PrenatalQcEditRoute() {
  const { type, id, status } = useLocalSearchParams<{
    type?: string;
    id?: string;
    status?: string;
  }>();
  return <OtherQcEdit key={`${type} ${id}`} kind={prenatal} type={type} id={id} status={status} />;
}
