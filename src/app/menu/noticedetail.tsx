import { useLocalSearchParams } from 'expo-router';

import { NoticeDetail } from '@/srceens/News/NoticeDetail';

export default function NoticeDetailRoute() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  return <NoticeDetail id={id} />;
}
