import { StyleSheet, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { StatusTag } from '@/components/Status/StatusTag';
import { TabScroll } from '@/components/stickTabsDetailPage/TabScroll';
import { Toast } from '@/components/Toast/Toast';
import { color, panel, space } from '@/components/theme';
import {
  getProductReturn,
  type ProductReturnProduct,
  type ProductReturnRecord,
} from '@/services/oms/productReturn';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT, formatText } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';
import { useLoad } from '@/utils/useLoad';
import { useSubmit } from '@/utils/useSubmit';

import { DataTable } from '../components/DataTable';
import { OrderCardGoods } from '../components/OrderCardGoods';
import { returnSkuColumns } from '../components/orderColumns';
import { ParcelNumber } from '../components/ParcelNumber';
import { openReport, settle, stateAfter, type Settling } from './settling';
import { actionLabels, actionsOf, returnStates } from './status';

const infoList: SystemInfoItem<ProductReturnRecord>[] = [
  { name: '退货单号', key: 'refundOrderNo' },
  { name: '发起人', key: 'originator' },
  { name: '总退货数量', renderValue: ({ returnQuantity }) => formatText(returnQuantity) },
  { name: '物流公司', key: 'shipperName' },
  { name: '物流单号', renderValue: (record) => <ParcelNumber parcel={record} /> },
  { name: '联系人及电话', key: 'contactNumber' },
  { name: '收货仓库', key: 'releaseWarehouse' },
  { name: '客户', key: 'customerName' },
  { name: '采购员', key: 'buyer' },
  {
    name: '创建时间',
    renderValue: ({ creationTime }) => phoneTime(creationTime, DATE_TIME_FORMAT),
  },
  { name: '备注', key: 'remark', renderValueStyle: { width: '100%' } },
];

/** One return, with what the supplier can do about it. */
export function ReturnGoodsDetail({ id }: { id: string }) {
  const load = useLoad(getProductReturn, id ? { productReturnId: id } : null, {
    refreshOnReturn: true,
  });
  const showSettled = (settling: Settling) => {
    // Shows the new state even if the return can't be loaded again.
    load.correct((record) => ({ ...record, status: stateAfter[settling] }));
    void load.reload();
  };
  return (
    <Layout
      leftExtra={<BackIcon />}
      centerExtra="退货详情"
      scroll={false}
      footerExtra={load.data && <Footer record={load.data} onDone={showSettled} />}
    >
      <Loaded load={load}>{(record) => (record ? <Sections record={record} /> : <Empty />)}</Loaded>
    </Layout>
  );
}

function Sections({ record }: { record: ProductReturnRecord }) {
  return (
    <TabScroll
      data={[
        {
          key: 'BasicInfo',
          title: '基本信息',
          component: (
            <SystemInfo
              title="基本信息"
              detailText={
                <View>
                  <StatusTag value={Number(record.status)} options={returnStates} />
                </View>
              }
              isGrid
              infoList={infoList}
              infoData={record}
              layoutCustomStyle={styles.info}
            />
          ),
        },
        {
          key: 'returngoods',
          title: '退货明细',
          component: asList(record.productInfos).map((product) => (
            <Product key={product.id} product={product} />
          )),
        },
      ]}
    />
  );
}

function Product({ product }: { product: ProductReturnProduct }) {
  const { productImgurl, productName, productCode, purchaseOrderNo } = product;
  return (
    <View style={styles.card}>
      <View style={styles.goods}>
        <OrderCardGoods
          data={{
            productImgUrl: productImgurl,
            title: productName,
            productCode,
            purchaseOrderNo: purchaseOrderNo || undefined,
          }}
        />
      </View>
      <DataTable title="退货明细" list={product.skuInfos} columns={returnSkuColumns} />
    </View>
  );
}

type FooterProps = { record: ProductReturnRecord; onDone: (settling: Settling) => unknown };

function Footer({ record: { id, status }, onDone }: FooterProps) {
  const act = useSubmit(async (settling: Settling) => {
    await settle(settling, id);
    Toast.success(settling === 'revoke' ? '撤销成功' : '操作成功');
    onDone(settling);
  });
  // Tracking has no button here: the number of the parcel leads to it.
  const actions = actionsOf(status).filter((action) => action !== 'track');
  if (actions.length === 0) return null;
  return (
    <PageFooter>
      {actions.map((action) => (
        <FooterButton
          key={action}
          type={action === 'confirm' ? 'primary' : 'default'}
          isRunning={action !== 'report' && act.isRunning}
          onPress={() => (action === 'report' ? openReport(id) : act(action))}
        >
          {actionLabels[action]}
        </FooterButton>
      ))}
    </PageFooter>
  );
}

const styles = StyleSheet.create({
  info: { marginTop: 0, marginBottom: space.s },
  card: { ...panel, marginHorizontal: space.m, marginBottom: space.s },
  goods: {
    marginHorizontal: space.m,
    paddingVertical: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
});
