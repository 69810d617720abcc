import { useLocalSearchParams } from 'expo-router';

import { FinishProductEdit } from '@/srceens/FinishProduct/editor/FinishProductEdit';

export default function FinishProductEditRoute() {
  const { id, type } = useLocalSearchParams<{ id: string; type?: string }>();
  return <FinishProductEdit key={`${type} ${id}`} id={id} isEdit={type === 'edit'} />;
}
