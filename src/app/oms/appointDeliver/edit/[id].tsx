import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function AppointDeliverEditPageRoute() {
  return <Placeholder name="AppointDeliverEditPage" />;
}
