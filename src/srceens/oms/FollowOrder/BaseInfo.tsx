import { router } from 'expo-router';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import type { ColumnDefinition } from '@/components/Table/columns';
import { color, panel, space, text } from '@/components/theme';
import type { FollowUpDelivery, ProductionFollowUp } from '@/services/oms/productionFollowUp';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

import { DataTable } from '../components/DataTable';
import { OrderCardGoods } from '../components/OrderCardGoods';
import { OrderCardProcess } from '../components/OrderCardProcess';
import { KnownState } from './KnownState';
import { followStates } from './status';

const deliveryColumns: ColumnDefinition<FollowUpDelivery>[] = [
  { title: 'SKU', dataIndex: 'sku', width: 180 },
  { title: '颜色', dataIndex: 'colorName', width: 80 },
  { title: '尺码', dataIndex: 'size', width: 80 },
  { title: '号型', dataIndex: 'shape', width: 80 },
  { title: '单价', dataIndex: 'unitPrice', width: 80 },
  { title: '含税单价', dataIndex: 'unitPriceIncludeRate', width: 80 },
  { title: '采购数量', dataIndex: 'purchaseQuantity', width: 80 },
  { title: '预约数量', dataIndex: 'scheduleQuantity', width: 80 },
  { title: '入库数量', dataIndex: 'receiveQuantity', width: 80 },
  { title: '退货数量', dataIndex: 'returnedQuantity', width: 80 },
  { title: '净入库数量', dataIndex: 'netReceiveQuantity', width: 80 },
  { title: '可收货数量', dataIndex: 'validReceiveQuantity', width: 80 },
  { title: '剩余数量', dataIndex: 'remnantQuantity', width: 80 },
];

const infoList: SystemInfoItem<ProductionFollowUp>[] = [
  { name: '采购单号', key: 'purchaseOrderNo' },
  { name: '跟单员', key: 'merchandiser' },
  { name: '客户', key: 'customerName' },
  { name: '采购员', key: 'buyer' },
  { name: '结算方式', key: 'meansOfPayments' },
  { name: '税率', renderValue: ({ taxRate }) => taxRate || '-' },
  { name: '工艺分类', key: 'technologyClassify' },
  { name: '收货仓库', key: 'receiveWarehouseName' },
  { name: '接单时间', renderValue: ({ receiveDate }) => phoneTime(receiveDate, DATE_TIME_FORMAT) },
  { name: '备注', key: 'remark' },
];

/** What is made for whom, and how much of it has been delivered. */
export function BaseInfo({ followUp }: { followUp: ProductionFollowUp | null }) {
  const openPackage = ({ purchaseOrderNo, productCode }: ProductionFollowUp) =>
    router.push({ pathname: '/oms/takeOrder/material', params: { purchaseOrderNo, productCode } });
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={styles.goods}>
        <OrderCardGoods
          data={{
            productImgUrl: followUp?.productImgUrl,
            title: followUp?.productName ?? '',
            productCode: followUp?.productCode,
            expectDeliveryDate: followUp?.expectDeliveryDate,
          }}
          extra={<KnownState value={followUp?.status} options={followStates} />}
        />
        <OrderCardProcess data={followUp?.productionNodes} />
      </View>
      <View style={panel}>
        <DataTable title="交付情况" list={followUp?.deliveryInfos} columns={deliveryColumns} />
      </View>
      <SystemInfo
        title="其他信息"
        isGrid
        infoList={infoList}
        infoData={followUp}
        layoutCustomStyle={styles.info}
      />
      {followUp && (
        <Pressable role="link" onPress={() => openPackage(followUp)} style={styles.material}>
          <Text style={styles.materialTitle}>生产资料包</Text>
          <Text style={text.muted}>查看</Text>
          <Icon name="youlayou" size={14} color={color.secondary} />
        </Pressable>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.s, paddingHorizontal: space.m, paddingBottom: space.m },
  goods: { ...panel, gap: space.m, padding: space.m },
  info: { marginTop: 0, marginHorizontal: 0 },
  material: {
    ...panel,
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: space.m,
  },
  materialTitle: { ...text.strong, flex: 1 },
});
