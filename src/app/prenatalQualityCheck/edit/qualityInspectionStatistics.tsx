import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function QualityInspectionStatisticsPageRoute() {
  return <Placeholder name="QualityInspectionStatisticsPage" />;
}
