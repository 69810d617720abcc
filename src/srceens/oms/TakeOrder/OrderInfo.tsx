import { StyleSheet, View } from 'react-native';

import { BaseImage } from '@/components/Image/BaseImage';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import type { ReceiveOrder } from '@/services/oms/receiveOrderCenter';
import { DATE_TIME_FORMAT, formatText } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

import { TAKE_STATUS } from './status';

const infoList: SystemInfoItem<ReceiveOrder>[] = [
  { name: '生产单号', key: 'purchaseOrderNo' },
  {
    name: '制单日期',
    renderValue: ({ creationTime }) => phoneTime(creationTime, DATE_TIME_FORMAT),
  },
  { name: '客户', key: 'customerName' },
  { name: '采购员', key: 'buyer' },
  { name: '结算方式', key: 'meansOfPayments' },
  { name: '税率', renderValue: ({ taxRate }) => formatText(taxRate) },
  { name: '工艺分类', key: 'technologyClassify' },
  { name: '收货仓库', key: 'receiveWarehouseName' },
  { name: '备注', key: 'remark', renderValueStyle: { width: '100%' } },
];

const stamps = new Map([
  [TAKE_STATUS.TAKEN as number, require('../../../../assets/oms/order-resolve.png')],
  [TAKE_STATUS.REFUSED, require('../../../../assets/oms/order-reject.png')],
]);

/** What an order says of itself, under the stamp of its answer. */
export function OrderInfo({ order }: { order: ReceiveOrder }) {
  const stamp = stamps.get(Number(order.status));
  return (
    <View>
      <SystemInfo
        title="基本信息"
        isGrid
        infoList={infoList}
        infoData={order}
        layoutCustomStyle={styles.card}
      />
      {stamp && <BaseImage source={stamp} width={62} height={62} style={styles.stamp} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 0, marginHorizontal: 0 },
  stamp: { position: 'absolute', top: 0, right: 0, width: 62, height: 62, pointerEvents: 'none' },
});
