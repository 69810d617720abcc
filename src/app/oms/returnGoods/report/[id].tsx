import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ReturnGoodsReportPageRoute() {
  return <Placeholder name="ReturnGoodsReportPage" />;
}
