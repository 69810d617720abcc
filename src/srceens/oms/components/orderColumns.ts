import type { ColumnDefinition } from '@/components/Table/columns';
import type { ProductReturnSku } from '@/services/oms/productReturn';
import type {
  DeliveryPlanLine,
  OtherCostLine,
  ReceiveOrderSku,
} from '@/services/oms/receiveOrderCenter';
import { phoneTime } from '@/utils/phoneTime';

/** What the tables of orders and of returns show. */
export const skuColumns: ColumnDefinition<ReceiveOrderSku>[] = [
  { title: 'SKU', dataIndex: 'sku', width: 180 },
  { title: '颜色', dataIndex: 'colorName', width: 80 },
  { title: '尺码', dataIndex: 'size', width: 80 },
  { title: '号型', dataIndex: 'shape', width: 80 },
  { title: '单价', dataIndex: 'unitPrice', width: 80 },
  { title: '含税单价', dataIndex: 'unitPriceIncludeRate', width: 80 },
  { title: '采购数量', dataIndex: 'purchaseQuantity', width: 80 },
  { title: '金额', dataIndex: 'amount', width: 80 },
  { title: '备注', dataIndex: 'remark', width: 150 },
];

export const returnSkuColumns: ColumnDefinition<ProductReturnSku>[] = [
  { title: 'SKU', dataIndex: 'sku', width: 180 },
  { title: '颜色', dataIndex: 'colorName', width: 80 },
  { title: '尺码', dataIndex: 'size', width: 80 },
  { title: '号型', dataIndex: 'shape', width: 80 },
  { title: '退货单价', dataIndex: 'unitPriceIncludeRate', width: 80 },
  { title: '退货数量', dataIndex: 'returnQuantity', width: 80 },
  { title: '退货金额', dataIndex: 'returnAmount', width: 80 },
  { title: '备注', dataIndex: 'remark', width: 150 },
];

export const planColumns: ColumnDefinition<DeliveryPlanLine>[] = [
  {
    title: '款式编码',
    dataIndex: 'productCode',
    width: 200,
    render: (code, { productName }) => `【${code || '-'}】${productName ?? ''}`,
  },
  { title: '颜色', dataIndex: 'colorName', width: 80 },
  { title: '尺码', dataIndex: 'size', width: 80 },
  { title: '计划交付数量', dataIndex: 'planDeliveryQuantity', width: 100 },
  {
    title: '计划交期',
    dataIndex: 'planDeliveryDate',
    width: 100,
    render: (day) => phoneTime(day) || '-',
  },
];

export const costColumns: ColumnDefinition<OtherCostLine>[] = [
  {
    title: '款式编码',
    dataIndex: 'productCode',
    width: 200,
    render: (code, { productName }) => `【${code ?? ''}】${productName ?? ''}`,
  },
  { title: '类型', dataIndex: 'costType', width: 80 },
  { title: '费用类别', dataIndex: 'costCategory', width: 80 },
  { title: '单价', dataIndex: 'unitPrice', width: 80 },
  { title: '含税单价', dataIndex: 'unitPriceIncludeRate', width: 80 },
  { title: '数量', dataIndex: 'quantity', width: 80 },
  { title: '金额', dataIndex: 'amount', width: 80 },
  { title: '备注', dataIndex: 'remark', width: 180 },
];
