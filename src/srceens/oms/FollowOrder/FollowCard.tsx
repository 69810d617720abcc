import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { FigureCells } from '@/components/InfoCard/FigureCells';
import { panel, space, text } from '@/components/theme';
import type { ProductionFollowUpRow } from '@/services/oms/productionFollowUp';
import { withCode } from '@/utils/text';

import { OrderCardFooter } from '../components/OrderCardFooter';
import { OrderCardHeader } from '../components/OrderCardHeader';
import { OrderCardLink } from '../components/OrderCardLink';
import { OrderCardProcess } from '../components/OrderCardProcess';
import { OrderCardRemark } from '../components/OrderCardRemark';
import { KnownState } from './KnownState';
import { openDetail, TAB } from './openDetail';
import { FOLLOW_STATUS, followStates } from './status';

/** A style with its production. A tap on a node shows what was reported there, or what is wrong. */
export function FollowCard({ listItem: row }: RowProps<ProductionFollowUpRow>) {
  const { id } = row;
  const status = Number(row.status);
  return (
    <View style={styles.card}>
      <OrderCardHeader
        title={row.customerName}
        extra={
          <Text selectable style={text.note}>
            {row.purchaseOrderNo}
          </Text>
        }
      />
      <OrderCardLink
        data={{
          productImgUrl: row.productImgUrl,
          title: withCode(row.productCode, row.productName),
          expectDeliveryDate: row.expectDeliveryDate,
          merchandiser: row.merchandiser,
        }}
        extra={<KnownState value={status} options={followStates} />}
        onPress={() => openDetail({ id })}
      >
        <FigureCells
          data={[
            { title: '采购数量', value: row.purchaseQuantity },
            { title: '完成数量', value: row.completedQuantity },
            { title: '签收数量', value: row.receivedQuantity },
            { title: '退货数量', value: row.returnQuantity },
          ]}
        />
        <OrderCardRemark data={row.remark} />
      </OrderCardLink>
      <OrderCardProcess
        data={row.productionNodes}
        onPress={(node) =>
          node.isAnomalyExists
            ? openDetail({ id, tab: TAB.EXCEPTIONS })
            : openDetail({ id, tab: TAB.REPORTS, nodeId: node.id })
        }
      />
      {followStates.some(({ value }) => value === status) && (
        <OrderCardFooter>
          <ButtonWrapper
            type="default"
            onPress={() =>
              router.push({ pathname: '/oms/followOrder/abnormal/[id]', params: { id } })
            }
          >
            汇报异常
          </ButtonWrapper>
          {status === FOLLOW_STATUS.COMPLETED ? (
            <ButtonWrapper onPress={() => bookDelivery(row)}>预约送货</ButtonWrapper>
          ) : (
            <ButtonWrapper
              onPress={() =>
                router.push({
                  pathname: '/oms/followOrder/progress/[id]',
                  params: { id: '0', fid: id },
                })
              }
            >
              汇报进度
            </ButtonWrapper>
          )}
        </OrderCardFooter>
      )}
    </View>
  );
}

const bookDelivery = (row: ProductionFollowUpRow) =>
  router.push({
    pathname: '/oms/appointDeliver/edit/[id]',
    params: { id: '0', type: 'add', orderData: JSON.stringify(row) },
  });

const styles = StyleSheet.create({
  card: { ...panel, gap: space.m, marginBottom: space.s, padding: space.m },
});
