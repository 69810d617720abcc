import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function InternalAuditProductListRoute() {
  return <Placeholder name="InternalAuditProductList" />;
}
