import { useRouteTexts } from '@/components/Search/useRouteTexts';
import { InternalAuditProductList } from '@/srceens/PlanCenter/InternalAuditProductList';
import { useAuditMethod } from '@/srceens/PlanCenter/internalAuditStore';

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
