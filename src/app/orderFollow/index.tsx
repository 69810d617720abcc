import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function OrderFollowRoute() {
  return <Placeholder name="OrderFollow" />;
}
