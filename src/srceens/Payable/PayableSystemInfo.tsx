import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import type { PayableBill } from '@/services/financecenter/payableBill';
import { formatDate } from '@/utils/format';

const infoList: SystemInfoItem<PayableBill>[] = [
  { name: '创建人', key: 'creatorName' },
  { name: '创建时间', renderValue: ({ creationTime }) => formatDate(creationTime) },
  { name: '修改人', key: 'lastModifierName' },
  { name: '修改时间', renderValue: (bill) => formatDate(bill.lastModificationTime) },
];

export function PayableSystemInfo({ bill }: { bill: PayableBill }) {
  return <SystemInfo title="系统信息" infoList={infoList} infoData={bill} />;
}
