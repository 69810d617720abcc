import { OtherQcEdit } from '@/srceens/OtherQualityCheck/editor/OtherQcEdit';
import { sample } from '@/srceens/OtherQualityCheck/sample';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function SampleQcEditRoute() {
  const { type, id, status } = useRouteTexts<'type' | 'id' | 'status'>();
  return <OtherQcEdit key={`${type} ${id}`} kind={sample} type={type} id={id} status={status} />;
}
