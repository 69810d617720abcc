import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ReconciliationPayableRoute() {
  return <Placeholder name="ReconciliationPayable" />;
}
