import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function NoticeDetailRoute() {
  return <Placeholder name="NoticeDetail" />;
}
