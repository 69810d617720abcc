import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function FollowOrderPageRoute() {
  return <Placeholder name="FollowOrderPage" />;
}
