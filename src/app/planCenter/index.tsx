import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function InternalAuditListRoute() {
  return <Placeholder name="InternalAuditList" />;
}
