import { sumBy } from 'es-toolkit';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { readDigits } from '@/components/Form/numberText';
import { useField } from '@/components/Form/useField';
import { FullPage } from '@/components/Layout/FullPage';
import { TabScroll } from '@/components/stickTabsDetailPage/TabScroll';
import { Fact } from '@/components/Text/Fact';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, fontSize, panel, space, text } from '@/components/theme';
import { asList } from '@/utils/asList';

import type { GoodsToBook, SkuToBook } from './appointForm';
import { colourGroups, sizeLabel, type SkuColourGroup } from './colourGroups';
import { OfferedGoods } from './OfferedGoods';

type Props = {
  goods: GoodsToBook;
  onClose: () => void;
  onConfirm: (skus: SkuToBook[]) => void;
};

/** One quantity for each SKU, in the order in which the page shows them. */
type Form = { quantities: SkuToBook['purchaseQuantity'][] };

/** How many pieces of each colour and size are delivered. */
export function GoodsQuantities({ goods, onClose, onConfirm }: Props) {
  const groups = colourGroups(asList(goods.skuInfos));
  const skus = groups.flatMap(({ list }) => list);
  const form = useForm<Form>({
    defaultValues: { quantities: skus.map(({ purchaseQuantity }) => purchaseQuantity) },
  });
  const confirm = () => {
    const { quantities } = form.getValues();
    onConfirm(skus.map((sku, i) => ({ ...sku, purchaseQuantity: quantities[i] })));
  };
  return (
    <FullPage
      title="商品详情"
      isClose
      onBack={onClose}
      action="确定"
      onAction={confirm}
      scroll={false}
    >
      <View style={styles.goods}>
        <OfferedGoods goods={goods} />
      </View>
      {groups.length > 0 && (
        <FormProvider {...form}>
          <TabScroll
            data={groups.map((group) => ({
              key: group.key,
              title: group.title,
              component: <Colour group={group} first={skus.indexOf(group.list[0])} />,
            }))}
            footer={<Total />}
          />
        </FormProvider>
      )}
    </FullPage>
  );
}

function Colour({ group: { title, list }, first }: { group: SkuColourGroup; first: number }) {
  return (
    <View style={styles.colour}>
      <Text style={text.strong}>{title}</Text>
      {list.map((sku, i) => {
        const size = sizeLabel(sku);
        return (
          <View key={i} style={styles.line}>
            <Text style={styles.size}>{size}</Text>
            <Fact label="参考发货数量：" value={sku.releaseQuantity || '-'} />
            <Quantity name={`quantities.${first + i}`} title={`${title} ${size}`} />
          </View>
        );
      })}
    </View>
  );
}

function Quantity({ name, title }: { name: string; title: string }) {
  const { value, setValue } = useField<string | number>(name);
  return (
    <NewTextInput
      value={String(value ?? '')}
      onChangeText={(typed) => setValue(readDigits(typed))}
      aria-label={title}
      placeholder="请输入"
      keyboardType="number-pad"
      selectTextOnFocus
      containerStyle={styles.box}
      style={styles.input}
    />
  );
}

function Total() {
  const quantities = useWatch<Form, 'quantities'>({ name: 'quantities' });
  return (
    <View style={styles.total}>
      <Text style={styles.size}>合计</Text>
      <Fact label="预约数量:" value={sumBy(quantities, (quantity) => Number(quantity) || 0)} />
    </View>
  );
}

const styles = StyleSheet.create({
  goods: { ...panel, marginHorizontal: space.m, marginBottom: space.s, padding: space.m },
  colour: { ...panel, marginHorizontal: space.m, marginBottom: space.s, padding: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m, height: 44 },
  size: { ...text.body, flex: 1 },
  box: { flexGrow: 0, width: 60 },
  input: {
    height: 32,
    paddingHorizontal: space.xs,
    fontSize: fontSize.small,
    textAlign: 'center',
    backgroundColor: color.background,
  },
  total: {
    ...panel,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: space.m,
    marginBottom: space.xl,
    padding: space.m,
  },
});
