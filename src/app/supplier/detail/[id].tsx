import { SupplierArchiveDetail } from '@/srceens/Supplier/detail/SupplierArchiveDetail';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function SupplierArchiveDetailRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <SupplierArchiveDetail key={id} id={id} />;
}
