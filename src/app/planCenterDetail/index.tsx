import { InternalAuditProductList } from '@/srceens/PlanCenter/InternalAuditProductList';
import { useAuditMethod } from '@/srceens/PlanCenter/internalAuditStore';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function InternalAuditProductListRoute() {
  const {
    id = '',
    name = '',
    internalAuditMethod,
  } = useRouteTexts<'id' | 'name' | 'internalAuditMethod'>();
  return (
    <InternalAuditProductList
      key={id}
      id={id}
      name={name}
      method={useAuditMethod(internalAuditMethod)}
    />
  );
}
