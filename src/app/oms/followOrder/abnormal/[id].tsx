import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function FollowOrderAbnormalPageRoute() {
  return <Placeholder name="FollowOrderAbnormalPage" />;
}
