import { DraftPart } from '@/srceens/OtherQualityCheck/editor/DraftPart';
import { SizeCheckList } from '@/srceens/OtherQualityCheck/editor/SizeCheckList';
import { prenatal } from '@/srceens/OtherQualityCheck/prenatal';

export default function PrenatalSizeCheckRoute() {
  return <DraftPart kind={prenatal} title="尺寸质检" part={SizeCheckList} />;
}
