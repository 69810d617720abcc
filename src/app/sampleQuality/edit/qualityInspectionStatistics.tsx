import { DraftPart } from '@/srceens/OtherQualityCheck/editor/DraftPart';
import { QualityInspectionStatistics } from '@/srceens/OtherQualityCheck/editor/QualityInspectionStatistics';
import { sample } from '@/srceens/OtherQualityCheck/sample';

export default function SampleQualityInspectionStatisticsRoute() {
  return <DraftPart kind={sample} title="质检统计" part={QualityInspectionStatistics} />;
}
