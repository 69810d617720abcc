import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ReportPageRoute() {
  return <Placeholder name="ReportPage" />;
}
