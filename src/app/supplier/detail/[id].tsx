import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SupplierArchiveDetailRoute() {
  return <Placeholder name="SupplierArchiveDetail" />;
}
