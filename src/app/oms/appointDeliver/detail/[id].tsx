import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function AppointDeliverDetailRoute() {
  return <Placeholder name="AppointDeliverDetail" />;
}
