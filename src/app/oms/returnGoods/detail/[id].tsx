import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SupplierDetailRoute() {
  return <Placeholder name="SupplierDetail" />;
}
