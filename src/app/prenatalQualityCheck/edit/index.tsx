import { OtherQcEdit } from '@/srceens/OtherQualityCheck/editor/OtherQcEdit';
import { prenatal } from '@/srceens/OtherQualityCheck/prenatal';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function PrenatalQcEditRoute() {
  const { type, id, status } = useRouteTexts<'type' | 'id' | 'status'>();
  return <OtherQcEdit key={`${type} ${id}`} kind={prenatal} type={type} id={id} status={status} />;
}
