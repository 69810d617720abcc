import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function OmsWorkPageRoute() {
  return <Placeholder name="OmsWorkPage" />;
}
