import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { FigureCells, type FigureCell } from '@/components/InfoCard/FigureCells';
import { StatusTag } from '@/components/Status/StatusTag';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { color, panel, space } from '@/components/theme';
import type { ReceiveOrderProductRow, ReceiveOrderRow } from '@/services/oms/receiveOrderCenter';
import { toFixedNumberConvertText } from '@/utils/amount';
import { asList } from '@/utils/asList';
import { withCode } from '@/utils/text';

import { OrderCardHeader } from '../components/OrderCardHeader';
import { OrderCardLink } from '../components/OrderCardLink';
import { OrderCardProcess } from '../components/OrderCardProcess';
import { OrderCardRemark } from '../components/OrderCardRemark';
import { AnswerButtons } from './AnswerButtons';
import { TAKE_STATUS, takeStates } from './status';

/** An order with its styles. A tap on a style opens the order. */
export function OrderCard({ listItem: order, onChanged }: RowProps<ReceiveOrderRow>) {
  const { id } = order;
  const status = Number(order.status);
  return (
    <View style={styles.card}>
      <OrderCardHeader
        title={order.customerName}
        code={order.purchaseOrderNo}
        extra={<StatusWrapper value={status} options={takeStates} />}
      />
      {asList(order.productInfos).map((product, index) => (
        <View key={index} style={styles.product}>
          <OrderCardLink
            data={{
              productImgUrl: product.productImgUrl,
              title: withCode(product.productCode, product.productName),
              expectDeliveryDate: product.expectDeliveryDate,
              merchandiser: order.merchandiser,
            }}
            extra={product.isDelay && <StatusTag.Item label="已延期" status={color.remove} />}
            onPress={() =>
              router.push({ pathname: '/oms/takeOrder/detail/[id]', params: { id, takeId: id } })
            }
          >
            <FigureCells data={figuresOf(product, status)} />
          </OrderCardLink>
          <OrderCardProcess data={product.productionFollowUps} />
        </View>
      ))}
      <OrderCardRemark data={order.remark} />
      {status === TAKE_STATUS.WAITING && (
        <AnswerButtons
          order={order}
          onDone={(answered) => onChanged({ ...order, status: answered })}
        />
      )}
    </View>
  );
}

function figuresOf(product: ReceiveOrderProductRow, status: number): FigureCell[] {
  const ordered = { title: '采购数量', value: product.purchaseQuantity };
  if (status !== TAKE_STATUS.TAKEN) {
    const value = toFixedNumberConvertText(product.totalAmount);
    return [ordered, { title: '采购金额', value, color: color.remove }];
  }
  return [
    ordered,
    { title: '完成数量', value: product.finishQuantity },
    { title: '签收数量', value: product.receivedQuantity },
    { title: '退货数量', value: product.returnQuantity },
  ];
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.m, marginBottom: space.s, padding: space.m },
  product: {
    gap: space.m,
    paddingTop: space.m,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
});
