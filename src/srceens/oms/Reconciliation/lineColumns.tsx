import { StyleSheet, Text, View } from 'react-native';

import { PreviewBaseImage } from '@/components/Image/PreviewBaseImage';
import type { ColumnDefinition } from '@/components/Table/columns';
import { color, space, text } from '@/components/theme';
import type {
  FinancialReconciliationSku,
  OtherExpense,
} from '@/services/oms/financialReconciliation';
import { codeAndName } from '@/utils/text';

type Goods = Pick<OtherExpense, 'productName' | 'productCode' | 'productImgUrl'>;

const drawStyle = (_field: unknown, { productName, productCode, productImgUrl }: Goods) => (
  <View style={styles.style}>
    <PreviewBaseImage url={productImgUrl} width={48} height={48} style={styles.picture} />
    <View style={styles.names}>
      <Text style={text.small}>{productName}</Text>
      <Text style={text.note}>{productCode}</Text>
    </View>
  </View>
);

/** Writes a figure as it came. The cells of a table otherwise show "-" for 0, which is an amount here. */
const figure = (value: number | string | null | undefined) => String(value ?? '');

/** Only for the lines of an order: they can be of several styles. */
export const styleColumn: ColumnDefinition<FinancialReconciliationSku> = {
  title: '款式名称',
  dataIndex: 'productName',
  width: 160,
  fixed: 'left',
  rowSpanKey: 'rowSpan',
  render: drawStyle,
};

export const skuColumns: ColumnDefinition<FinancialReconciliationSku>[] = [
  { title: 'sku', dataIndex: 'skuCode', width: 120, render: figure },
  {
    title: '颜色',
    dataIndex: 'colorCode',
    width: 120,
    render: (code, { colorName }) => codeAndName(code, colorName),
  },
  {
    title: '尺码',
    dataIndex: 'sizeCode',
    width: 120,
    render: (code, { sizeName }) => codeAndName(code, sizeName),
  },
  { title: '采购数量', dataIndex: 'purchaseQuantity', width: 80, render: figure },
  { title: '单价', dataIndex: 'averagePrice', width: 80, render: figure },
  { title: '入库数量', dataIndex: 'storageQuantity', width: 80, render: figure },
  { title: '入库金额', dataIndex: 'storageAmount', width: 80, render: figure },
  { title: '出库数量', dataIndex: 'outboundQuantity', width: 80, render: figure },
  { title: '出库金额', dataIndex: 'outboundAmount', width: 80, render: figure },
  { title: '净出入库数量', dataIndex: 'netIncomingQuantity', width: 100, render: figure },
  { title: '净出入库金额', dataIndex: 'netAmountBroughtIntoStorage', width: 100, render: figure },
];

const costTypes = { 1: '扣款', 2: '加款' };

/** A deduction is red. */
const ofExpense = (value: number | string | null | undefined, { costType }: OtherExpense) => (
  <Text style={[styles.cell, costType === 1 && styles.deduction]}>{figure(value)}</Text>
);

export const expenseColumns: ColumnDefinition<OtherExpense>[] = [
  {
    title: '类型',
    dataIndex: 'costType',
    width: 80,
    render: (type, expense) => ofExpense(costTypes[type as 1 | 2] ?? '-', expense),
  },
  { title: '款式名称/编码', dataIndex: 'productCode', width: 160, render: drawStyle },
  { title: '费用类别', dataIndex: 'costCategory', width: 80, render: ofExpense },
  { title: '数量', dataIndex: 'quantity', width: 80, render: ofExpense },
  { title: '单价', dataIndex: 'unitPriceIncludingTax', width: 80, render: ofExpense },
  { title: '金额', dataIndex: 'payableAmount', width: 80, render: ofExpense },
];

const styles = StyleSheet.create({
  style: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    width: 144,
    padding: space.xs,
  },
  picture: { width: 48, height: 48, borderWidth: 1, borderColor: color.background },
  names: { flex: 1 },
  cell: { ...text.small, padding: space.s, textAlign: 'center' },
  deduction: { color: color.remove },
});
