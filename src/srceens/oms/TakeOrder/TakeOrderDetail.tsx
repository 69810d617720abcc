import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { Icon } from '@/components/Icon/Icon';
import { PictureGrid } from '@/components/Image/PictureGrid';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { color, panel, space, text } from '@/components/theme';
import {
  getReceiveOrderCenterId,
  type ReceiveOrder,
  type ReceiveOrderProduct,
} from '@/services/oms/receiveOrderCenter';
import { asList } from '@/utils/asList';
import { withCode } from '@/utils/text';
import { useLoad } from '@/utils/useLoad';

import { DataTable } from '../components/DataTable';
import { OrderCardGoods } from '../components/OrderCardGoods';
import { costColumns, planColumns, skuColumns } from '../components/orderColumns';
import { ReasonBox } from '../components/ReasonBox';
import { AnswerDialogs, type Answer } from './AnswerDialogs';
import { OrderInfo } from './OrderInfo';
import { TAKE_STATUS } from './status';

/** One order that a customer has sent. As long as it waits, it can be taken or refused here. */
export function TakeOrderDetail({ id }: { id: string }) {
  const order = useLoad(getReceiveOrderCenterId, id ? { id } : null, { refreshOnReturn: true });
  const [answer, setAnswer] = useState<Answer | null>(null);
  return (
    <Layout
      leftExtra={<BackIcon />}
      centerExtra="订单详情"
      rightExtra={
        <SmallPressable
          role="link"
          hitSlop={space.m}
          onPress={() => router.push({ pathname: '/oms/takeOrder/log/[id]', params: { id } })}
        >
          <Text style={text.muted}>日志</Text>
        </SmallPressable>
      }
      footerExtra={order.data && <Footer order={order.data} onAnswer={setAnswer} />}
    >
      <Loaded load={order}>{(record) => (record ? <Sections order={record} /> : <Empty />)}</Loaded>
      <AnswerDialogs
        id={id}
        // If the reply to an answer was lost, the dialog closes as soon as the order turns out to be answered.
        answer={Number(order.data?.status) === TAKE_STATUS.WAITING ? answer : null}
        onClose={() => setAnswer(null)}
        onDone={(status) => {
          // Shows the new state even if the order can't be loaded again.
          order.correct((record) => ({ ...record, status }));
          void order.reload();
        }}
      />
    </Layout>
  );
}

type FooterProps = { order: ReceiveOrder; onAnswer: (answer: Answer) => void };

function Footer({ order, onAnswer }: FooterProps) {
  const { purchaseOrderNo } = order;
  const status = Number(order.status);
  if (status === TAKE_STATUS.WAITING) {
    return (
      <PageFooter>
        <FooterButton type="default" onPress={() => onAnswer('refuse')}>
          拒单
        </FooterButton>
        <FooterButton onPress={() => onAnswer('take')}>接单</FooterButton>
      </PageFooter>
    );
  }
  if (status !== TAKE_STATUS.TAKEN) return null;
  const follow = () =>
    router.push({ pathname: '/oms/followOrder', params: { searchValue: purchaseOrderNo } });
  return (
    <PageFooter>
      <FooterButton onPress={follow}>查看生产进度</FooterButton>
    </PageFooter>
  );
}

function Sections({ order }: { order: ReceiveOrder }) {
  return (
    <View style={styles.page}>
      <ReasonBox title="拒单原因:" reason={order.refusedReason} />
      <OrderInfo order={order} />
      {asList(order.productInfos).map((product) => (
        <Product key={product.id} product={product} purchaseOrderNo={order.purchaseOrderNo} />
      ))}
      <View style={panel}>
        <DataTable title="交付计划" list={order.deliveryPlanInfos} columns={planColumns} />
        <DataTable title="其他费用" list={order.otherCosts} columns={costColumns} />
        {asList(order.filePaths).length > 0 && (
          <View style={styles.files}>
            <Text role="heading" style={text.strong}>
              附件
            </Text>
            <PictureGrid data={order.filePaths} />
          </View>
        )}
      </View>
    </View>
  );
}

type ProductProps = { product: ReceiveOrderProduct; purchaseOrderNo: string };

function Product({ product, purchaseOrderNo }: ProductProps) {
  const { productCode } = product;
  const openMaterial = () =>
    router.push({ pathname: '/oms/takeOrder/material', params: { purchaseOrderNo, productCode } });
  return (
    <View style={panel}>
      <View style={styles.goods}>
        <OrderCardGoods
          size={96}
          data={{
            productImgUrl: product.productImgUrl,
            title: withCode(productCode, product.productName),
            purchaseQuantity: product.totalQuantity,
            totalAmount: product.totalAmount,
            expectDeliveryDate: product.expectDeliveryDate,
          }}
        />
      </View>
      <DataTable title="SKU" list={product.skuInfos} columns={skuColumns} />
      <Pressable role="link" onPress={openMaterial} style={styles.material}>
        <Text style={styles.materialTitle}>生产资料包</Text>
        <Text style={text.muted}>查看</Text>
        <Icon name="youlayou" size={14} color={color.secondary} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.s, padding: space.m },
  goods: { padding: space.m, paddingBottom: 0 },
  material: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    marginHorizontal: space.m,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  materialTitle: { ...text.strong, flex: 1 },
  files: { gap: space.m, padding: space.m },
});
