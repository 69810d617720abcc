import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card/Card';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { space } from '@/components/theme';
import type { ScheduledRelease } from '@/services/oms/scheduledRelease';
import { DATE_TIME_FORMAT, formatText } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

import { ParcelNumber } from '../components/ParcelNumber';
import { approvalStates } from './model';

const infoList: SystemInfoItem<ScheduledRelease>[] = [
  { name: '预约单号:', key: 'code' },
  { name: '采购单号:', key: 'purchaseOrderNo' },
  { name: '预约类型:', key: 'scheduledTypeDesc' },
  { name: '预约数量:', renderValue: ({ scheduledQuantity }) => formatText(scheduledQuantity) },
  { name: '包裹/装箱:', renderValue: ({ cartonNumbers }) => formatText(cartonNumbers) },
  { name: '物流公司:', key: 'expressCompany' },
  {
    name: '物流单号:',
    renderValue: ({ expressCode: shipperCode, expressCompany: shipperName, expressNumber }) => (
      <ParcelNumber parcel={{ shipperCode, shipperName, expressNumber }} />
    ),
  },
  { name: '联系人及电话:', key: 'contactNumber' },
  { name: '收货仓库:', key: 'receiveWarehouseName' },
  { name: '采购方:', key: 'customerName' },
  { name: '发起人:', key: 'creatorName' },
  {
    name: '创建时间:',
    renderValue: ({ creationTime }) => phoneTime(creationTime, DATE_TIME_FORMAT),
  },
  { name: '备注:', key: 'remark', renderValueStyle: { width: '100%' } },
];

export function AppointInfo({ appointment }: { appointment: ScheduledRelease | null }) {
  return (
    <Card
      title="基本信息"
      headerRight={<StatusWrapper value={appointment?.status} options={approvalStates} />}
      cardStyle={styles.card}
    >
      <SystemInfo
        noCard
        isGrid
        infoList={infoList}
        infoData={appointment}
        contentCustomStyle={styles.content}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.m },
  content: { paddingHorizontal: 0 },
});
