import { DraftPart } from '@/srceens/OtherQualityCheck/editor/DraftPart';
import { QualityProjectEditor } from '@/srceens/OtherQualityCheck/editor/QualityProjectEditor';
import { sample } from '@/srceens/OtherQualityCheck/sample';

export default function SampleQualityProjectRoute() {
  return <DraftPart kind={sample} title="质检项目" part={QualityProjectEditor} />;
}
