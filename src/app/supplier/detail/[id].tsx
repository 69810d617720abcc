import { useLocalSearchParams } from 'expo-router';

import { SupplierArchiveDetail } from '@/srceens/Supplier/detail/SupplierArchiveDetail';

export default function SupplierArchiveDetailRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <SupplierArchiveDetail key={id} id={id} />;
}
