import { useLocalSearchParams } from 'expo-router';

import { OtherQcEdit } from '@/srceens/OtherQualityCheck/editor/OtherQcEdit';
import { sample } from '@/srceens/OtherQualityCheck/sample';

export default function SampleQcEditRoute() {
  const { type, id, status } = useLocalSearchParams<{
    type?: string;
    id?: string;
    status?: string;
  }>();
  return <OtherQcEdit key={`${type} ${id}`} kind={sample} type={type} id={id} status={status} />;
}
