import { ScrollView, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/Attachment/Picture';
import { Card } from '@/components/Card/Card';
import { Loaded } from '@/components/Empty/Loaded';
import { StickTabsDetailPage } from '@/components/stickTabsDetailPage/StickTabsDetailPage';
import type { ColumnDefinition } from '@/components/Table/columns';
import { color, panel, space } from '@/components/theme';
import { getScheduledReleaseId } from '@/services/oms/scheduledRelease';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { DataTable } from '../components/DataTable';
import { OrderCardGoods } from '../components/OrderCardGoods';
import { ReasonBox } from '../components/ReasonBox';
import { AppointInfo } from './AppointInfo';
import { bookedGoods, type BookedGoods } from './bookedGoods';

const columns: ColumnDefinition<BookedGoods['skuInfos'][number]>[] = [
  { title: 'SKU', dataIndex: 'sku', width: 200 },
  { title: '颜色', dataIndex: 'colorName', width: 80 },
  { title: '尺码', dataIndex: 'size', width: 80 },
  { title: '号型', dataIndex: 'shape', width: 80 },
  { title: '采购数量', dataIndex: 'purchaseQuantity', width: 80 },
  { title: '预约数量', dataIndex: 'releaseQuantity', width: 80 },
  { title: '签收数量', dataIndex: 'receivedQuantity', width: 80 },
];

/** One appointment to deliver goods. */
export function AppointDeliverDetail({ id }: { id: string | null }) {
  const appointment = useLoad(getScheduledReleaseId, id ? { id } : null, { refreshOnReturn: true });
  const { data } = appointment;
  return (
    <StickTabsDetailPage
      mode="base"
      navHeader="预约详情"
      header={
        data?.causeOfRejection && (
          <View style={styles.rejection}>
            <ReasonBox title="驳回原因:" reason={data.causeOfRejection} />
          </View>
        )
      }
      tabs={[
        {
          key: 'baseInfo',
          title: '基础信息',
          component: (
            <Loaded load={appointment}>{(record) => <AppointInfo appointment={record} />}</Loaded>
          ),
        },
        {
          key: 'appointInfo',
          title: '预约明细',
          component: data && bookedGoods(data).map((goods, i) => <Goods key={i} goods={goods} />),
        },
        {
          key: 'attachment',
          title: '附件',
          component: data !== undefined && (
            <Card
              title="图样附件"
              isEmpty={asList(data?.filePaths).length === 0}
              cardStyle={styles.attachment}
            >
              <ScrollView
                horizontal
                showsHorizontalScrollIndicator={false}
                contentContainerStyle={styles.pictures}
              >
                <Picture list={asList(data?.filePaths).map((url) => ({ url, fileName: url }))} />
              </ScrollView>
            </Card>
          ),
        },
      ]}
    />
  );
}

function Goods({ goods }: { goods: BookedGoods }) {
  const { productImgUrl, productName, productCode, customerName, skuInfos } = goods;
  return (
    <View style={styles.card}>
      <View style={styles.goods}>
        <OrderCardGoods data={{ title: productName, productImgUrl, productCode, customerName }} />
      </View>
      <DataTable title="预约明细" list={skuInfos} columns={columns} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginHorizontal: space.m, marginBottom: space.s },
  goods: {
    marginHorizontal: space.m,
    paddingVertical: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  attachment: { marginHorizontal: space.m },
  pictures: { paddingBottom: space.m },
  rejection: { marginHorizontal: space.m, marginBottom: space.s },
});
