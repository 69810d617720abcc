import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ReportAnomalyRoute() {
  return <Placeholder name="ReportAnomaly" />;
}
