import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function FollowOrderDetailPageWrapRoute() {
  return <Placeholder name="FollowOrderDetailPageWrap" />;
}
