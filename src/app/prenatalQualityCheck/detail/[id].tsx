import { OtherQcDetail } from '@/srceens/OtherQualityCheck/OtherQcDetail';
import { prenatal } from '@/srceens/OtherQualityCheck/prenatal';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function PrenatalQcDetailRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <OtherQcDetail key={id} kind={prenatal} id={id} />;
}
