import { View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { MoreToCome } from '@/components/Empty/MoreToCome';
import type { ColumnDefinition } from '@/components/Table/columns';
import { withRowSpans } from '@/components/Table/rowSpans';
import { Table } from '@/components/Table/Table';
import { space } from '@/components/theme';
import type { ProductQcOrder, QcSkuLine } from '@/services/productordercenter/productQc';
import { withCode } from '@/utils/text';

import { ORIGINTYPE, PRODUCTQCDIMENSION, PRODUCTQCTYPE } from './model';
import { lineOf, linesOf, withStored, type QuantityRow } from './quantities';
import type { Quantities } from './useQuantities';

type Row = QuantityRow & QcSkuLine & { rowSpan: number };
type Column = ColumnDefinition<Row>;

const color: Column = {
  title: '颜色',
  dataIndex: 'colorCode',
  width: 150,
  fixed: 'left',
  rowSpanKey: 'rowSpan',
  render: (_code, { colorCode, colorName }) => withCode(colorCode, colorName) || '-',
};
const facts: { [dimension: number]: Column[] | undefined } = {
  [PRODUCTQCDIMENSION.STYLE]: [],
  [PRODUCTQCDIMENSION.COLOR]: [color],
  [PRODUCTQCDIMENSION.SKU]: [
    color,
    { title: '尺码', dataIndex: 'sizeName', width: 100 },
    { title: '号型', dataIndex: 'shapeName', width: 100 },
    { title: 'SKU', dataIndex: 'skuCode', width: 300 },
  ],
};
const ordered: Column = { title: '单据数', dataIndex: 'orderQuantity', width: 80 };
const counts: Column[] = [
  { title: '已质检数', dataIndex: 'alreadyQcQuantity', width: 80 },
  { title: '质检数', dataIndex: 'qcQuantity', width: 80 },
  { title: '合格数', dataIndex: 'qualifiedQuantity', width: 80 },
  { title: '不合格数', dataIndex: 'unqualifiedQuantity', width: 80 },
];

type Props = { order: ProductQcOrder; quantities: Quantities };

/** The section "质检详情": the quantities of the style, of its colours or of its SKUs. */
export function QuantityTable({ order, quantities }: Props) {
  const { productQcDimension: dimension } = order;
  const own = facts[dimension];
  return <Card title="质检详情">{own && <Counted {...{ order, quantities, own }} />}</Card>;
}

function Counted({
  order,
  quantities: { load, quantities, rows },
  own,
}: Props & { own: Column[] }) {
  const { productQcDimension: dimension, productQcType, originType } = order;
  const isOrdered = originType === ORIGINTYPE.PURCHASE;
  const stored = linesOf(order);
  const isFullCheck =
    isOrdered && productQcType === PRODUCTQCTYPE.ALLCHECK && Boolean(quantities.data);
  const data = withStored(rows, stored, dimension, order.productId).map((row) => ({
    ...row,
    ...lineOf(row, { stored, isFullCheck }),
  }));
  const isByStyle = dimension === PRODUCTQCDIMENSION.STYLE;
  return (
    <View style={{ paddingBottom: space.m }}>
      {(data.length > 0 || load.data) && (
        <Table<Row>
          columns={[
            ...own,
            ...(isOrdered ? [isByStyle ? { ...ordered, fixed: 'left' as const } : ordered] : []),
            ...counts,
          ]}
          data={withRowSpans(data, (row) => (isByStyle ? row : row.colorCode || row))}
        />
      )}
      <MoreToCome load={load} />
    </View>
  );
}
