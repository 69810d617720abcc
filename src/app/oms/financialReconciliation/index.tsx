import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function FinancialReconciliationRoute() {
  return <Placeholder name="FinancialReconciliation" />;
}
