import { NoticeDetail } from '@/srceens/News/NoticeDetail';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function NoticeDetailRoute() {
  const { id } = useRouteTexts<'id'>();
  return <NoticeDetail id={id} />;
}
