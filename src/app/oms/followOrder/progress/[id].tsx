import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function FollowOrderProgressPageRoute() {
  return <Placeholder name="FollowOrderProgressPage" />;
}
