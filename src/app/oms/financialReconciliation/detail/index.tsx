import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ReconciliationDetailPageRoute() {
  return <Placeholder name="ReconciliationDetailPage" />;
}
