import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Card } from '@/components/Card/Card';
import { RetryLine } from '@/components/Empty/RetryLine';
import { FormItem } from '@/components/Form/FormItem';
import { Icon } from '@/components/Icon/Icon';
import { Toast } from '@/components/Toast/Toast';
import { color, space, text } from '@/components/theme';
import type { PortalCustomer } from '@/services/oms/receiveOrderCenter';
import { withCode } from '@/utils/text';

import { OrderCardGoods } from '../components/OrderCardGoods';
import {
  keyOfGoods,
  missingForGoods,
  piecesOf,
  type AppointForm,
  type GoodsToBook,
} from './appointForm';
import { GoodsPicker } from './GoodsPicker';
import { GOODS_BY, goodsTypes } from './model';

type Props = {
  customers: PortalCustomer[];
  /** Given when the customers could not be loaded. */
  onAskAgain?: () => Promise<void>;
  /** Said as long as there are no goods. */
  note?: string;
};

/** Whose goods are delivered, and which. */
export function GoodsCard({ customers, onAskAgain, note }: Props) {
  const { getValues, setValue } = useFormContext<AppointForm>();
  const [goods, deliverGoodsType] = useWatch<AppointForm, ['goods', 'deliverGoodsType']>({
    name: ['goods', 'deliverGoodsType'],
  });
  const [question, setQuestion] = useState<{
    deliverGoodsType: number;
    customerCode: string;
  } | null>(null);

  const setGoods = (changed: GoodsToBook[]) => {
    setValue('goods', changed);
    setValue('receiveWarehouse', changed[0]?.receiveWarehouseName ?? '');
  };
  const openPicker = () => {
    const form = getValues();
    const missing = missingForGoods(form);
    if (missing) return Toast.warn(missing);
    setQuestion({
      deliverGoodsType: form.deliverGoodsType as number,
      customerCode: form.customerCode!,
    });
  };
  return (
    <Card title="商品明细">
      <FormItem
        name="deliverGoodsType"
        title="发货类型"
        componentType="select"
        options={goodsTypes}
        onConfirm={([{ value }]) => {
          setValue('deliverGoodsType', value as number);
          setGoods([]);
        }}
        required
        showBorder
      />
      <FormItem
        name="customerCode"
        title="客户"
        componentType="select"
        options={customers.map(({ customerName, customerCode }) => ({
          label: customerName,
          value: customerCode,
        }))}
        onConfirm={([{ value }]) => {
          setValue('customerCode', value as string);
          if (goods.some(({ customerCode }) => customerCode !== value)) setGoods([]);
        }}
        required
        showBorder={goods.length > 0}
      />
      {onAskAgain && <RetryLine onRetry={onAskAgain} />}
      {note && goods.length === 0 && <Text style={text.note}>{note}</Text>}
      {goods.map((one) => (
        <View key={keyOfGoods(one)} style={styles.row}>
          <OrderCardGoods
            data={{
              productImgUrl: one.productImgUrl,
              title: withCode(one.productCode, one.productName),
              ...(deliverGoodsType === GOODS_BY.STYLE
                ? { receiveWarehouseName: one.receiveWarehouseName }
                : { purchaseOrderNo: one.purchaseOrderNo }),
              scheduledQuantity: piecesOf(one),
            }}
            extra={
              <SmallPressable
                role="button"
                aria-label={`删除${one.productCode ?? ''}`}
                hitSlop={space.m}
                onPress={() =>
                  setGoods(goods.filter((other) => keyOfGoods(other) !== keyOfGoods(one)))
                }
              >
                <Icon name="a-shidia1qingchu" size={18} color={color.remove} />
              </SmallPressable>
            }
          />
        </View>
      ))}
      <ButtonWrapper
        type="default"
        icon="a-tongyonga0xinzeng"
        onPress={openPicker}
        style={styles.add}
        btnStyle={styles.dashed}
      >
        添加商品
      </ButtonWrapper>
      <GoodsPicker
        question={question}
        chosen={goods}
        onClose={() => setQuestion(null)}
        onAdd={(added) => {
          // These goods were offered for the chosen customer, whatever `customerCode` they came with.
          const { customerCode = '' } = getValues();
          setGoods([{ ...added, customerCode }, ...goods]);
        }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: space.m, borderBottomWidth: 1, borderBottomColor: color.background },
  add: { marginVertical: space.m },
  dashed: { height: 40, borderStyle: 'dashed' },
});
