import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Card } from '@/components/Card/Card';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { CellText } from '@/components/Table/CellText';
import type { ColumnDefinition } from '@/components/Table/columns';
import { withRowSpans } from '@/components/Table/rowSpans';
import { Table } from '@/components/Table/Table';
import { color, space } from '@/components/theme';

type Sku = {
  id: string;
  colorCode: string;
  colorName: string;
  rowSpan: number;
  size: string;
  sku: string;
  ordered: number;
  checked: number;
  passed: number;
  remark: string | null;
};

const shades = ['驼色', '藏青', '燕麦色（秋冬限定，门店专供）'];
const sizes = ['S 160/84A', 'M 165/88A', 'L 170/92A', 'XL 175/96A'];

/** The lines of one order, those of a colour beside one cell. */
function skus(colors: number, remark: string | null = null): Sku[] {
  const lines = Array.from({ length: colors * sizes.length }, (_, index) => {
    const shade = Math.floor(index / sizes.length);
    const size = index % sizes.length;
    return {
      id: String(index),
      colorCode: String(101 + shade),
      colorName: shades[shade % shades.length],
      size: sizes[size],
      sku: `WC26${101 + shade}${'SMLX'[size]}`,
      ordered: 120 - size * 20,
      checked: size === 3 ? 0 : 40,
      passed: size === 3 ? 0 : 38 - size,
      remark: index === 5 ? '左袖口有两处跳线，已返工并复检' : remark,
    };
  });
  return withRowSpans(lines, ({ colorCode }) => colorCode);
}

const skuColumns: ColumnDefinition<Sku>[] = [
  {
    title: '颜色',
    dataIndex: 'colorName',
    width: 110,
    fixed: 'left',
    rowSpanKey: 'rowSpan',
    render: (name, { colorCode }) => `[${colorCode}]${name}`,
  },
  { title: '尺码', dataIndex: 'size', width: 100 },
  { title: 'SKU', dataIndex: 'sku', width: 120 },
  { title: '单据数', dataIndex: 'ordered', width: 80 },
  { title: '质检数', dataIndex: 'checked', width: 80 },
  { title: '合格数', dataIndex: 'passed', width: 80 },
  { title: '备注', dataIndex: 'remark', width: 140 },
];

const groupColumns: ColumnDefinition<Sku>[] = [
  {
    title: '合格数',
    dataIndex: 'passed',
    width: 70,
    fixed: 'right',
    cellTextStyle: { color: color.success },
  },
  { title: '尺码', dataIndex: 'size', width: 90, fixed: 'left' },
  {
    title: '颜色',
    children: [
      { title: '编码', dataIndex: 'colorCode', width: 70, rowSpanKey: 'rowSpan' },
      { title: '名称', dataIndex: 'colorName', width: 120, rowSpanKey: 'rowSpan' },
    ],
  },
  { title: 'SKU', dataIndex: 'sku', width: 120 },
  { title: '单据数', dataIndex: 'ordered', width: 80 },
];

const plainColumns: ColumnDefinition<Sku>[] = [
  { title: '尺码', dataIndex: 'size', width: 100 },
  { title: '单据数', dataIndex: 'ordered', width: 50 },
  {
    title: '合格率',
    width: 50,
    render: (_, { checked, passed }) =>
      checked ? <CellText>{Math.round((100 * passed) / checked)}%</CellText> : '-',
  },
];

const orders = { 一: skus(2), 二: skus(3, '第二单'), 大: skus(75), 空: [] };

export default function Tables() {
  const [order, setOrder] = useState<keyof typeof orders>('一');
  const rows = orders[order];
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="数据表格">
      <View style={styles.page}>
        <View style={styles.orders}>
          {(['一', '二', '大', '空'] as const).map((name) => (
            <ButtonWrapper
              key={name}
              type={name === order ? 'primary' : 'default'}
              onPress={() => setOrder(name)}
            >
              {`订单${name}`}
            </ButtonWrapper>
          ))}
        </View>
        <Card title={`质检详情（${rows.length} 行）`}>
          <Table columns={skuColumns} data={rows} />
        </Card>
        <Card title="分组表头">
          <Table columns={groupColumns} data={rows.slice(0, 12)} tableStyle={styles.low} />
        </Card>
        <Card title="尺码汇总">
          <Table columns={plainColumns} data={rows.slice(0, 4)} rowHeight={40} />
        </Card>
        <Text> </Text>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.m },
  orders: { flexDirection: 'row', gap: space.s, marginBottom: space.m },
  low: { maxHeight: 240 },
});
