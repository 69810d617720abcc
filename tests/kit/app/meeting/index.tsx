import { router, useLocalSearchParams, type Href } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { BaseList } from '@/components/BaseList/BaseList';
import type { ListOperation, ListOperations } from '@/components/BaseList/listOperations';
import type { RowProps } from '@/components/BaseList/ListRow';
import { RowHeader } from '@/components/BaseList/RowHeader';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { panel, space, text } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import {
  postProofingOrderPageList,
  postProofingOrderSaveAssign,
  postProofingOrderSaveDeliver,
  type ProofingOrderListItem,
} from '@/services/developecenter/proofingOrder';

import { auditStates, filterData, ProofingTile } from '../../ProofingCard';

type Order = ProofingOrderListItem;

const materials = 0;
const isAudited = ({ auditState }: Order) => auditState === 3;
const inOneHand = (order: Order, _: number, [first]: Order[]) => order.designer === first.designer;

const assign: ListOperation<Order> = {
  label: '指派',
  checks: [
    [isAudited, '数据未审核'],
    [inOneHand, '请选择同一设计师'],
  ],
  call: (ids) =>
    postProofingOrderSaveAssign({
      proofingOrderIds: ids,
      assignGroup: materials,
      assignTime: new Date().toISOString(),
      linkIds: [],
      assignSamples: [],
    }),
};
const deliver: ListOperation<Order> = {
  label: '交付',
  call: (ids) =>
    postProofingOrderSaveDeliver({
      proofingOrderIds: ids,
      deliverType: materials,
      deliverTime: new Date().toISOString(),
      deliverSamples: [],
    }),
  done: () => '物料已交付',
  keepsSheet: true,
};
const compare: ListOperation<Order> = {
  label: '对比样衣',
  emptyText: '请至少选择一条数据',
  open: (orders) => Toast(orders.map(({ sampleName }) => sampleName).join('、')),
};
const look: ListOperation<Order> = { label: '查看', open: () => router.push('/detail' as Href) };

const byState: Record<number, ListOperation<Order>[] | undefined> = {
  2: [look],
  3: [assign, deliver, look],
  4: [look],
};
const forRow = ({ auditState }: Order) => byState[auditState ?? 0] ?? [];
const operations: ListOperations<Order> = {
  nameOf: ({ proofingCode }) => proofingCode,
  forRow,
  forSelection: (orders) => (orders.length === 1 ? forRow(orders[0]) : [assign, deliver]),
  buttons: [deliver, assign, compare],
};

/** A list whose route has parameters of its own, with two looks and operations on its rows. */
export default function Meeting() {
  const { name } = useLocalSearchParams<{ id: string; name: string }>();
  return (
    <BaseList
      title={name}
      placeholder="样衣名称/编号"
      api={postProofingOrderPageList}
      searchFields={['sampleName', 'sampleCode']}
      filterData={filterData}
      listRender={{ list: Card, masonry: ProofingTile }}
      listPressFn={() => router.push('/detail' as Href)}
      operations={operations}
      handleAdd={() => Toast('新增')}
      listStyle={styles.list}
    />
  );
}

function Card(row: RowProps<Order>) {
  const { proofingCode, sampleName, designer, proofingStateValue, auditState } = row.listItem;
  return (
    <View testID="row" style={styles.card}>
      <RowHeader row={row} title={proofingCode}>
        <StatusWrapper options={auditStates} value={auditState} />
      </RowHeader>
      <Text style={text.note}>
        {sampleName} · {designer}
      </Text>
      <View style={styles.foot}>
        <Text style={text.small}>{proofingStateValue}</Text>
        <ButtonWrapper type="default" onPress={() => row.runOperation(assign, row.listItem)}>
          指派
        </ButtonWrapper>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.s },
  card: { ...panel, gap: space.s, padding: space.m },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
