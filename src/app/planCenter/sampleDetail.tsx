import { InternalAuditProductDetail } from '@/srceens/PlanCenter/InternalAuditProductDetail';
import { useAuditMethod } from '@/srceens/PlanCenter/internalAuditStore';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function InternalAuditProductDetailRoute() {
  const { id = '', internalAuditMethod } = useRouteTexts<'id' | 'internalAuditMethod'>();
  return (
    <InternalAuditProductDetail key={id} id={id} method={useAuditMethod(internalAuditMethod)} />
  );
}
