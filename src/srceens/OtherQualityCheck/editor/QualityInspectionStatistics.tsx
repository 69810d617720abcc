import { useDeferredValue } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { idOf } from '@/business/QualityCheck/choices';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { NumberField } from '@/components/Form/NumberField';
import { EditorPage } from '@/components/Layout/EditorPage';
import { TabScroll } from '@/components/stickTabsDetailPage/TabScroll';
import { color, panel, radius, space, text } from '@/components/theme';
import type { QcSkuLine } from '@/services/productordercenter/productQc';
import { goBack } from '@/utils/goBack';
import { withCode } from '@/utils/text';
import { useLoad } from '@/utils/useLoad';

import type { Sku } from '../kind';
import { numberedColorsFirst, withStored } from '../rows';
import type { Draft } from './drafts';
import { isSettled } from './isSettled';

type Props = { title: string; draft: Draft };

/** How many pieces of each SKU were inspected, and how many of them are qualified. */
export function QualityInspectionStatistics({ title, draft }: Props) {
  const id = idOf(draft.getValues('subjectId'));
  const subject = useLoad(draft.kind.loadSubject, id ? { id } : null);
  if (isSettled(subject)) {
    return <Quantities title={title} draft={draft} skus={subject.data?.skus ?? []} />;
  }
  return (
    <EditorPage title={title}>
      <Loaded load={subject}>{() => <Empty />}</Loaded>
    </EditorPage>
  );
}

function Quantities({ title, draft, skus }: Props & { skus: Sku[] }) {
  const form = useForm<{ qcSkus: QcSkuLine[] }>({
    defaultValues: {
      qcSkus: withStored<QcSkuLine>(
        skus.map(({ id }) => ({ skuId: id })),
        draft.getValues('qcSkus'),
        ({ skuId }) => skuId,
      ),
    },
  });
  const save = () => {
    draft.setValue('qcSkus', form.getValues('qcSkus'));
    goBack();
  };
  const colors = numberedColorsFirst(skus.map((sku, place) => ({ ...sku, place })));
  // The first ones can be typed into at once, and the others follow.
  const limit = Math.max(2, useDeferredValue(colors.length, 0));
  return (
    <FormProvider {...form}>
      <EditorPage title={title} onSave={save} scroll={false}>
        {colors.length === 0 ? (
          <Empty />
        ) : (
          <TabScroll
            data={colors.map((rows, index) => {
              const [{ colorCode, colorName }] = rows;
              const name = withCode(colorCode, colorName);
              return {
                key: String(index),
                title: name,
                component: index < limit && <ColorCard name={name} rows={rows} />,
              };
            })}
          />
        )}
      </EditorPage>
    </FormProvider>
  );
}

const inputs = [
  { field: 'qcQuantity', title: '质检数' },
  { field: 'qualifiedQuantity', title: '合格数' },
];

/** `place` is that of the SKU's line in the form. */
function ColorCard({ name, rows }: { name: string; rows: (Sku & { place: number })[] }) {
  return (
    <View style={styles.card}>
      <Text style={text.strong}>{name}</Text>
      {rows.map(({ place, sizeName, shapeName }) => {
        const size = `${sizeName ?? ''}${shapeName ? `[${shapeName}]` : ''}`;
        return (
          <View key={place} style={styles.row}>
            <Text style={styles.size}>{size}</Text>
            {inputs.map(({ field, title }) => (
              <NumberField
                key={field}
                name={`qcSkus.${place}.${field}`}
                title={`${name} ${size} ${title}`}
                placeholder={title}
                itemStyle={styles.input}
              />
            ))}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...panel,
    marginHorizontal: space.m,
    marginBottom: space.s,
    padding: space.m,
    paddingBottom: space.xs,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: 48,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  size: { ...text.small, flex: 1 },
  input: { width: 72, borderRadius: radius.m },
});
