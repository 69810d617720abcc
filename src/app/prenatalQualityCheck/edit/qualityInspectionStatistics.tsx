import { DraftPart } from '@/srceens/OtherQualityCheck/editor/DraftPart';
import { QualityInspectionStatistics } from '@/srceens/OtherQualityCheck/editor/QualityInspectionStatistics';
import { prenatal } from '@/srceens/OtherQualityCheck/prenatal';

export default function PrenatalQualityInspectionStatisticsRoute() {
  return <DraftPart kind={prenatal} title="质检统计" part={QualityInspectionStatistics} />;
}
