import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BaseFilter } from '@/components/Filter/BaseFilter';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import type { ColumnDefinition } from '@/components/Table/columns';
import { panel, space, text } from '@/components/theme';
import { DataTable } from '@/srceens/oms/components/DataTable';
import { LogisticsModal } from '@/srceens/oms/components/LogisticsModal';
import { useRouterBackData } from '@/srceens/oms/components/routerBack';
import { StageTimePicker } from '@/srceens/oms/components/StageTimePicker';
import { useDeliveryDays } from '@/srceens/oms/components/useDeliveryDays';

const sku = (size: string, purchaseQuantity: number) => ({
  sku: `WC260312101${size}`,
  colorName: '驼色',
  size,
  shape: '160/84A',
  unitPrice: 432.74,
  purchaseQuantity,
  remark: purchaseQuantity ? null : '暂停生产',
});

const skus = [sku('S', 120), sku('M', 240), sku('L', 240), sku('XL', 0)];

const columns: ColumnDefinition<(typeof skus)[number]>[] = [
  { title: 'SKU', dataIndex: 'sku', width: 180 },
  { title: '颜色', dataIndex: 'colorName', width: 80, render: (name) => `【${name}】` },
  { title: '尺码', dataIndex: 'size', width: 80 },
  { title: '号型', dataIndex: 'shape', width: 80 },
  { title: '单价', dataIndex: 'unitPrice', width: 80 },
  { title: '采购数量', dataIndex: 'purchaseQuantity', width: 80 },
  { title: '备注', dataIndex: 'remark', width: 150 },
];

const parcels = ['SF1300000001', 'SF1300000002', 'SF0000000000'].map((expressNumber) => ({
  shipperCode: 'SF',
  shipperName: '顺丰速运',
  expressNumber,
}));

/** What the portal's screens open, and what comes back to them. */
export default function PortalSheets() {
  const [tracked, setTracked] = useState<(typeof parcels)[number] | null>(null);
  const [isPicking, setPicking] = useState(false);
  const [slot, setSlot] = useState('预约时间段');
  const [returns, setReturns] = useState(0);
  const { push } = useRouterBackData(() => setReturns(returns + 1));
  const days = useDeliveryDays();
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="送货">
      <BaseFilter filterData={[days.filter]} handFilterChange={() => {}} />
      <View style={styles.page}>
        <Text style={text.note}>{JSON.stringify(days.params ?? {})}</Text>
        <View style={styles.buttons}>
          {parcels.map((parcel) => (
            <ButtonWrapper key={parcel.expressNumber} onPress={() => setTracked(parcel)}>
              {parcel.expressNumber}
            </ButtonWrapper>
          ))}
          <ButtonWrapper type="default" onPress={() => setPicking(true)}>
            {slot}
          </ButtonWrapper>
          <ButtonWrapper type="default" onPress={() => push('/portalReport' as never)}>
            {`汇报异常 ${returns}`}
          </ButtonWrapper>
          <ButtonWrapper type="default" onPress={() => push('/portalSheets' as never)}>
            再打开一页
          </ButtonWrapper>
        </View>
        <View style={styles.card}>
          <DataTable title="SKU" list={skus} columns={columns} />
          <DataTable title="交付计划" list={[]} columns={columns} />
        </View>
      </View>
      <LogisticsModal parcel={tracked} onClose={() => setTracked(null)} />
      <StageTimePicker
        kind="time"
        visible={isPicking}
        onClose={setPicking}
        onOk={(range) => setSlot(range.join('-'))}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  card: panel,
});
