import { StyleSheet, View } from 'react-native';

import { Layout } from '@/components/Layout/Layout';
import { CellText } from '@/components/Table/CellText';
import type { ColumnDefinition } from '@/components/Table/columns';
import { withRowSpans } from '@/components/Table/rowSpans';
import { Table } from '@/components/Table/Table';
import { space } from '@/components/theme';

const checks = [{ qcProjectGroupName: '外观检查', qcProjectName: '面料色差' }];

const checkColumns: ColumnDefinition<(typeof checks)[number]>[] = [
  { title: '质检项目组111', dataIndex: 'qcProjectGroupName', width: 140, fixed: 'left' },
  { title: '质检项目', dataIndex: 'qcProjectName', width: 200 },
];

/** Ten rows: three in the first colour, two in the second, five in the third. */
const skus = withRowSpans(
  ['驼色', '驼色', '驼色', '藏青', '藏青', '米白', '米白', '米白', '米白', '米白'].map(
    (color, index) => ({
      color,
      size: ['S', 'M', 'L', 'XL', 'XXL'][index % 5],
      shape: '160/84A',
      sku: `WC26031210${index}`,
      quantity: 120 - index * 10,
      checked: 20,
    }),
  ),
  ({ color }) => color,
);

type Column = ColumnDefinition<(typeof skus)[number]>;

const colorColumn = (title: string): Column => ({
  title,
  dataIndex: 'color',
  width: 70,
  rowSpanKey: 'rowSpan',
});

const skuColumns: Column[] = [
  {
    title: '尺码',
    width: 110,
    fixed: 'left',
    render: (_, { size, shape }, index) => (
      <CellText>
        {size}
        {shape}
        {index}
      </CellText>
    ),
  },
  {
    title: '颜色',
    children: [
      {
        title: '颜色1',
        children: [11, 12, 13, 14, 15, 16, 17].map((n) => colorColumn(`颜色${n}`)),
      },
      {
        title: '颜色2',
        children: [
          colorColumn('颜色21'),
          { title: '颜色22', children: [colorColumn('颜色221'), colorColumn('颜色222')] },
          ...[23, 24, 25].map((n) => colorColumn(`颜色${n}`)),
        ],
      },
      colorColumn('颜色3'),
    ],
  },
  { title: 'SKU', dataIndex: 'sku', width: 120 },
  { title: '单据数量', dataIndex: 'quantity', width: 80 },
  { title: '质检数', dataIndex: 'checked', width: 80 },
];

/** Shows what tables can do: grouped titles, pinned columns, cells that cover several rows. */
export function OmsWorkPage() {
  return (
    <Layout hideHeader>
      <View style={styles.tables}>
        <Table data={checks} columns={checkColumns} />
        <Table data={skus} columns={skuColumns} />
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ tables: { gap: space.xl, padding: space.m } });
