import { DraftPart } from '@/srceens/OtherQualityCheck/editor/DraftPart';
import { SizeCheckList } from '@/srceens/OtherQualityCheck/editor/SizeCheckList';
import { sample } from '@/srceens/OtherQualityCheck/sample';

export default function SampleSizeCheckRoute() {
  return <DraftPart kind={sample} title="尺寸质检" part={SizeCheckList} />;
}
