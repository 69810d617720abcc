import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function InternalAuditProductDetailRoute() {
  return <Placeholder name="InternalAuditProductDetail" />;
}
