import { DraftPart } from '@/srceens/OtherQualityCheck/editor/DraftPart';
import { QualityProjectEditor } from '@/srceens/OtherQualityCheck/editor/QualityProjectEditor';
import { prenatal } from '@/srceens/OtherQualityCheck/prenatal';

export default function PrenatalQualityProjectRoute() {
  return <DraftPart kind={prenatal} title="质检项目" part={QualityProjectEditor} />;
}
