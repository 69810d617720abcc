import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function GuidePageRoute() {
  return <Placeholder name="GuidePage" />;
}
