import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function OmsHomePageRoute() {
  return <Placeholder name="OmsHomePage" />;
}
