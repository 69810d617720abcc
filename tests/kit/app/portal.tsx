import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { FigureCells } from '@/components/InfoCard/FigureCells';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { StatusTag } from '@/components/Status/StatusTag';
import { StatusItem } from '@/components/Status/StatusWrapper';
import { color, panel, space, text } from '@/components/theme';
import type { ProductionNodeProgress } from '@/services/oms/productionFollowUp';
import { CardFacts } from '@/srceens/oms/components/CardFacts';
import { OrderCardFiles } from '@/srceens/oms/components/OrderCardFiles';
import { OrderCardFooter } from '@/srceens/oms/components/OrderCardFooter';
import { OrderCardGoods } from '@/srceens/oms/components/OrderCardGoods';
import { OrderCardHeader } from '@/srceens/oms/components/OrderCardHeader';
import { OrderCardProcess } from '@/srceens/oms/components/OrderCardProcess';
import { OrderCardRemark } from '@/srceens/oms/components/OrderCardRemark';
import { ReconciliationDetailsAmountInformation } from '@/srceens/oms/components/ReconciliationDetailsAmountInformation';
import { ReconciliationDetailsTotalAmount } from '@/srceens/oms/components/ReconciliationDetailsTotalAmount';

const productImgUrl = '/pictures/coat-12.svg';

const node = (name: string, look: number | string | null, rate: number | null) => ({
  id: name,
  productionNodeName: name,
  productionNodeColor: look,
  isAnomalyExists: false,
  completedRate: rate,
  completedQuantity: rate && rate * 12,
});

const nodes: ProductionNodeProgress[] = [
  node('下单', 3, 100),
  node('裁剪', '2', 85),
  node('车缝', 4, 40),
  { ...node('后整', 6, 0), isAnomalyExists: true },
  node('质检包装', 5, 100),
  node('出货', 1, null),
  node('结案', null, 0),
];

const photos = ['coat-12', 'sweater-5', 'dress-31'].map((name) => `/pictures/${name}.svg`);

/** Cards as the portal's lists show them, with the records that are hard to draw. */
export default function PortalCards() {
  const [tapped, setTapped] = useState('');
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="订单卡片">
      <View style={styles.page}>
        <Text testID="tapped" style={text.note}>
          {tapped}
        </Text>
        <Pressable role="link" onPress={() => setTapped('卡片')} style={styles.card}>
          <OrderCardHeader
            title="素野"
            code="CG260301101"
            extra={<StatusItem icon="deng" label="待接单" status="info" />}
          />
          <OrderCardGoods
            data={{
              productImgUrl,
              title: '[WC26-0312]羊毛双面呢大衣',
              expectDeliveryDate: '2027-03-01T16:00:00Z',
              merchandiser: null,
            }}
            extra={<StatusTag.Item label="已延期" status={color.remove} />}
          />
          <FigureCells
            data={[
              { title: '采购数量', value: 1200 },
              { title: '采购金额', value: '58.32万', color: color.remove },
            ]}
          />
          <OrderCardProcess data={nodes} />
          <OrderCardRemark data="请按确认样生产，首件完成后先寄回品牌方确认再开裁大货。" />
          <OrderCardFooter>
            <ButtonWrapper type="default" onPress={() => setTapped('拒单')}>
              拒单
            </ButtonWrapper>
            <ButtonWrapper onPress={() => setTapped('接单')}>接单</ButtonWrapper>
          </OrderCardFooter>
        </Pressable>

        <View style={styles.card}>
          <OrderCardHeader
            title="浙江省杭州市萧山区南屿生活服饰贸易有限责任公司第二分公司"
            extra={<StatusTag.Item label="退货异常" status={color.remove} />}
          />
          <OrderCardGoods
            size={96}
            data={{
              productImgUrl: null,
              title: '[NY27-SS-000184]重磅真丝双绉立领荷叶边长袖衬衫连衣裙（春季限定，门店专供）',
              productCode: 'NY27-SS-000184',
              purchaseOrderNo: null,
              purchaseQuantity: 12800,
              totalAmount: 10000,
              scheduledQuantity: 0,
              customerName: '',
              receiveWarehouseName: '南屿生活华东成品仓',
            }}
          />
          <OrderCardGoods
            size={48}
            data={{ productImgUrl, title: '羊毛衫', totalAmount: 9999.99 }}
          />
          <OrderCardProcess
            data={nodes.slice(3, 4)}
            onPress={({ productionNodeName }, index) => setTapped(`${productionNodeName}${index}`)}
          />
          <OrderCardFiles data={photos} />
          <OrderCardRemark data="" />
        </View>

        <View style={styles.card}>
          <OrderCardHeader
            title="北野户外"
            selectable={false}
            extra={<StatusTag.Item label="已对账" status="success" />}
          />
          <CardFacts
            title="2027年2月对账单"
            facts={[
              { label: '对账单号', value: 'DZ2702008' },
              { label: '创建时间', value: null },
              { label: '应收金额' },
            ]}
          />
          <ReconciliationDetailsTotalAmount
            isReconciled
            data={{ payableAmount: 128600.5, paidAmount: null, unPaidAmount: 128600.5 }}
          />
          <ReconciliationDetailsAmountInformation
            data={{ storageAmount: 130000, outboundAmount: 0, advancePayment: null }}
          />
        </View>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m },
  card: { ...panel, gap: space.m, padding: space.m },
});
