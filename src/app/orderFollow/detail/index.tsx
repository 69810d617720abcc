import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function OrderFollowDetailRoute() {
  return <Placeholder name="OrderFollowDetail" />;
}
