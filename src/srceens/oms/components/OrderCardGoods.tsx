import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PreviewBaseImage, type PreviewHandle } from '@/components/Image/PreviewBaseImage';
import { color, fontSize, space } from '@/components/theme';
import { toFixedNumberConvertText } from '@/utils/amount';
import { formatText } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

import { CardFacts, type CardFact } from './CardFacts';

type Words = string | null;

type Goods = {
  productImgUrl?: Words;
  /** "-" stands for an empty one. */
  title: Words;
  productCode?: Words;
  purchaseOrderNo?: Words;
  purchaseQuantity?: number | null;
  /** In yuan. */
  totalAmount?: number | null;
  expectDeliveryDate?: Words;
  merchandiser?: Words;
  customerName?: Words;
  scheduledQuantity?: number | null;
  creatorName?: Words;
  receiveWarehouseName?: Words;
};

type Props = {
  /** Each field that is given has its line, even if it is null: hand over only those that shall be shown. */
  data: Goods;
  /** Of the picture's side. */
  size?: 48 | 64 | 96;
  /** At the right: a tag or a link. */
  extra?: ReactNode;
  pictureRef?: Ref<PreviewHandle>;
};

/** A style with its picture: `<OrderCardGoods data={{ productImgUrl, title, merchandiser }} />`. */
export function OrderCardGoods({ data, size = 64, extra, pictureRef }: Props) {
  const box = { width: size, height: size };
  return (
    <View style={styles.row}>
      <PreviewBaseImage
        ref={pictureRef}
        url={data.productImgUrl}
        {...box}
        style={[styles.picture, box]}
      />
      <CardFacts title={data.title || '-'} facts={factsOf(data)} />
      {extra}
    </View>
  );
}

const factsOf = (goods: Goods): CardFact[] => [
  { label: '款式编号', value: goods.productCode },
  { label: '采购单号', value: goods.purchaseOrderNo },
  { label: '采购数量', value: drawn(goods.purchaseQuantity, (pieces) => figure(pieces, ' 件')) },
  {
    label: '采购金额',
    value: drawn(goods.totalAmount, (amount) =>
      figure(toFixedNumberConvertText(amount), '元', color.remove),
    ),
  },
  { label: '期望交期', value: drawn(goods.expectDeliveryDate, phoneTime) },
  { label: '跟单员', value: drawn(goods.merchandiser, formatText) },
  { label: '客户名称', value: drawn(goods.customerName, formatText) },
  { label: '预约数量', value: drawn(goods.scheduledQuantity, formatText) },
  { label: '发起人', value: drawn(goods.creatorName, formatText) },
  { label: '收货仓库', value: goods.receiveWarehouseName },
];

const drawn = <Value,>(value: Value | undefined, draw: (value: Value) => ReactNode) =>
  value === undefined ? undefined : draw(value);

const figure = (value: ReactNode, unit: string, tint: string = color.text) => (
  <>
    <Text style={[styles.figure, { color: tint }]}>{value}</Text>
    {unit}
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  picture: { borderWidth: 1, borderColor: color.border, borderRadius: 6 },
  figure: { fontSize: fontSize.body },
});
