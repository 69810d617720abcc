import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function NoticeMenuRoute() {
  return <Placeholder name="NoticeMenu" />;
}
