import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import type { SampleCirculateDetail } from '@/services/warehousecenter/sampleCirculate';
import { formatDate } from '@/utils/format';

const infoList: SystemInfoItem<SampleCirculateDetail>[] = [
  { name: '创建人', key: 'creatorName' },
  { name: '创建时间', renderValue: ({ creationTime }) => formatDate(creationTime) },
  { name: '修改人', key: 'lastModifierName' },
  { name: '修改时间', renderValue: (record) => formatDate(record.lastModificationTime) },
];

export function SampleClothesSystemInfo({ record }: { record: SampleCirculateDetail }) {
  return <SystemInfo title="系统信息" infoList={infoList} infoData={record} />;
}
