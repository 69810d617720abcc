import { OtherQcDetail } from '@/srceens/OtherQualityCheck/OtherQcDetail';
import { sample } from '@/srceens/OtherQualityCheck/sample';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function SampleQcDetailRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <OtherQcDetail key={id} kind={sample} id={id} />;
}
