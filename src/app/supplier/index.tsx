import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SupplierRoute() {
  return <Placeholder name="Supplier" />;
}
