import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function AppointDeliverPageRoute() {
  return <Placeholder name="AppointDeliverPage" />;
}
