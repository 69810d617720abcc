import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import type { SampleCirculateDetail } from '@/services/warehousecenter/sampleCirculate';

const infoList: SystemInfoItem<SampleCirculateDetail>[] = [
  { name: '样衣名称:', key: 'sampleName' },
  { name: '年份:', key: 'yearName' },
  { name: '季节:', key: 'seasonName' },
  { name: '波段:', key: 'bandName' },
  { name: '品类:', key: 'productCategoryName' },
  { name: '设计组:', key: 'designGroupName' },
  { name: '设计师:', key: 'designName' },
  { name: '供应商:', key: 'supplierName' },
  { name: '供应商货号:', key: 'supplierNo' },
];

export function BasicInfo({ record }: { record: SampleCirculateDetail }) {
  return <SystemInfo title="基本信息" isGrid infoList={infoList} infoData={record} />;
}
