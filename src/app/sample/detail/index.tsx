import { SampleArchiveDetail } from '@/srceens/Sample/SampleArchiveDetail';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function SampleArchiveDetailRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <SampleArchiveDetail key={id} id={id} />;
}
