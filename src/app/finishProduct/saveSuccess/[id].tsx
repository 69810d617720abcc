import { useLocalSearchParams } from 'expo-router';

import { FinishProductSaveSuccess } from '@/srceens/FinishProduct/FinishProductSaveSuccess';

export default function FinishProductSaveSuccessRoute() {
  const { id, type } = useLocalSearchParams<{ id: string; type?: string }>();
  return <FinishProductSaveSuccess id={id} isNew={type !== 'edit'} />;
}
