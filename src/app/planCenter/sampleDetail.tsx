import { useLocalSearchParams } from 'expo-router';

import { InternalAuditProductDetail } from '@/srceens/PlanCenter/InternalAuditProductDetail';
import { useAuditMethod } from '@/srceens/PlanCenter/internalAuditStore';

export default function InternalAuditProductDetailRoute() {
  const { id, internalAuditMethod } = useLocalSearchParams<{
    id: string;
    internalAuditMethod?: string;
  }>();
  return (
    <InternalAuditProductDetail key={id} id={id} method={useAuditMethod(internalAuditMethod)} />
  );
}
