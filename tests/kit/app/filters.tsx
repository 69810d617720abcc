import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { filterQuery, type FilterDefinition, type FilterValues } from '@/components/BaseList/query';
import { Card } from '@/components/Card/Card';
import { BaseFilter, type ListMode } from '@/components/Filter/BaseFilter';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { color, fontSize, space } from '@/components/theme';

const categories = [
  '衬衫',
  '连衣裙',
  '针织衫',
  '西装',
  '风衣',
  '羽绒服',
  '牛仔裤',
  '半身裙',
  '卫衣',
];

const filterData: FilterDefinition[] = [
  {
    type: 'select',
    key: 'supplierOrderByWay',
    title: '默认排序',
    defaultTitle: '默认排序',
    defaultValue: '0',
    data: [
      { label: '距离近到远', value: '1' },
      { label: '等级高到低', value: '2' },
    ],
    showBar: true,
  },
  { type: 'area', title: '所在地', showBar: true },
  { type: 'staff', title: '关联人员', showBar: true },
  { type: 'abnormal', title: '生产异常', showBar: true },
  {
    type: 'multiple',
    key: 'orderTypeId',
    title: '订单类型',
    baseDataKey: 'OrderType',
    showBar: true,
  },
  {
    type: 'select',
    key: 'status',
    title: '状态',
    fieldType: 'integer',
    initialValue: 1,
    data: [
      { label: '待接单', value: 1 },
      { label: '已接单', value: 2 },
      { label: '已拒绝', value: 3 },
    ],
    showBar: true,
  },
  { type: 'multiple', key: 'levelId', title: '供应商等级', baseDataKey: 'SupplierGrade' },
  {
    type: 'multiple',
    key: 'category',
    title: '品类',
    data: categories.map((label) => ({ label, value: label })),
  },
  { type: 'dateRange', key: 'creationTime', title: '下单日期', operator: 'between' },
];

const modeList: ListMode[] = ['list', 'map'];

export default function Filters() {
  const [values, setValues] = useState<FilterValues>({});
  const [queries, setQueries] = useState(0);
  const [mode, setMode] = useState<ListMode>('list');
  const [{ conditions = [] }] = filterQuery(values, filterData).filters;
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="筛选" scroll={false}>
      <BaseFilter
        filterData={filterData}
        value={values}
        modeList={modeList}
        mode={mode}
        handleChangeMode={() => setMode(mode === 'list' ? 'map' : 'list')}
        handFilterChange={(changed) => {
          setValues((before) => ({ ...before, ...changed }));
          setQueries((count) => count + 1);
        }}
      />
      <ScrollView contentContainerStyle={styles.list}>
        <Card title={`第 ${queries} 次查询的条件`}>
          {conditions.map(({ fieldName, value }) => (
            <View key={fieldName} role="listitem" style={styles.row}>
              <Text style={styles.name}>{fieldName}</Text>
              <Text style={styles.value}>{value.join('、')}</Text>
            </View>
          ))}
        </Card>
      </ScrollView>
    </Layout>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.m },
  row: { flexDirection: 'row', gap: space.m, paddingVertical: space.s },
  name: { width: 150, fontSize: fontSize.body, color: color.secondary },
  value: { flex: 1, fontSize: fontSize.body, color: color.text },
});
