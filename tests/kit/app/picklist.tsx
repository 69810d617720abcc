import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import type { ExtraFilterDefinition } from '@/components/Filter/ExtraFilter';
import { BaseImage } from '@/components/Image/BaseImage';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import {
  SelectItemWrapper,
  type SelectItemHandle,
} from '@/components/SelectItem/SelectItemWrapper';
import type { PickQuery } from '@/components/SelectItem/usePickList';
import { color, fontSize, radius, space } from '@/components/theme';
import {
  postProofingOrderPageList,
  type ProofingOrderListItem,
} from '@/services/developecenter/proofingOrder';
import { getSearchParams } from '@/utils/searchParams';

const findOrders = ({ searchValue, filterQuery, ...page }: PickQuery) =>
  postProofingOrderPageList(
    getSearchParams(searchValue, ['proofingCode', 'sampleName'], page, { filterQuery }),
  );

const filters: ExtraFilterDefinition[] = [
  {
    type: 'multiple',
    key: 'templateType',
    title: '样板类型',
    fieldType: 'string',
    data: ['初样', '复样', '产前样', '销售样'].map((name) => ({ label: name, value: name })),
  },
  {
    type: 'dateRange',
    key: 'creationTime',
    title: '创建日期',
    fieldType: 'datetime',
    operator: 'between',
  },
];

const warehouses = ['杭州样衣仓', '广州样衣仓', '上海陈列仓'].map((name) => ({ id: name, name }));

export default function PickLists() {
  const one = useRef<SelectItemHandle>(null);
  const several = useRef<SelectItemHandle>(null);
  const [order, setOrder] = useState<ProofingOrderListItem>();
  const [orders, setOrders] = useState<ProofingOrderListItem[]>([]);
  const [warehouse, setWarehouse] = useState('');
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="选择列表">
      <View style={styles.page}>
        <Choice title="打样单" onPress={() => one.current?.show()}>
          {order?.proofingCode}
        </Choice>
        <SelectItemWrapper
          ref={one}
          title="选择打样单"
          placeholder="输入打样单号、样衣名称"
          api={findOrders}
          listItem={orderRow}
          checkKeys={order && [order.id]}
          onConfirm={(_, [row]) => {
            setOrder(row);
            one.current?.close();
          }}
        />

        <Choice title="批量选择" onPress={() => several.current?.show()}>
          {orders.map(({ proofingCode }) => proofingCode).join('、')}
        </Choice>
        <SelectItemWrapper
          ref={several}
          type="checkbox"
          title="选择样衣"
          placeholder="输入样衣名称、单号"
          api={findOrders}
          extraFilterData={filters}
          listItem={orderRow}
          onConfirm={(_, rows) => {
            setOrders(rows);
            several.current?.close();
          }}
        />

        <Card title={`仓库 ${warehouse || '未选择'}`}>
          <View style={styles.inline}>
            <SelectItemWrapper
              isHiddenModalCustom
              type="checkbox"
              placeholder="输入仓库名称"
              api={async ({ searchValue }) =>
                warehouses.filter(({ name }) => name.includes(searchValue))
              }
              listItem={(row, isChecked, check) => (
                <View style={styles.row}>
                  <Checkbox aria-label="选" value={isChecked} onChange={() => check(row)} />
                  <Text style={styles.name}>{row.name}</Text>
                </View>
              )}
              onConfirm={(names) => setWarehouse(names.join('、'))}
            />
          </View>
        </Card>
      </View>
    </Layout>
  );
}

type ChoiceProps = { title: string; onPress: () => void; children?: string };

function Choice({ title, onPress, children }: ChoiceProps) {
  return (
    <Card title={title} headerRight="选择" showRightIcon onRightPress={onPress}>
      <Text style={styles.chosen}>{children || '未选择'}</Text>
    </Card>
  );
}

function orderRow(order: ProofingOrderListItem, isChecked: boolean) {
  return (
    <View style={styles.row}>
      <Checkbox value={isChecked} />
      <BaseImage url={order.imgUrl} style={styles.picture} />
      <View style={styles.text}>
        <Text style={styles.name}>{order.sampleName}</Text>
        <Text style={styles.code}>{order.proofingCode}</Text>
        <Text style={styles.code}>
          {order.templateType} · {order.designer}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.m },
  chosen: { paddingBottom: space.m, fontSize: fontSize.body, lineHeight: 20, color: color.text },
  inline: { height: 260, marginHorizontal: -space.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  picture: { width: 64, height: 64, borderRadius: radius.m },
  text: { flex: 1, gap: space.xs },
  name: { fontSize: fontSize.body, fontWeight: 'bold', color: color.text },
  code: { fontSize: fontSize.small, color: color.secondary },
});
