import { useDeferredValue } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { MoreToCome } from '@/components/Empty/MoreToCome';
import { NumberField } from '@/components/Form/NumberField';
import { Fact } from '@/components/Text/Fact';
import { color, panel, radius, space, text } from '@/components/theme';
import type { QcSkuLine } from '@/services/productordercenter/productQc';
import { withCode } from '@/utils/text';

import { lineOf, type QuantityRow } from '../quantities';
import type { Counted } from './useCounted';

/** What is counted, with its three quantities. */
export function QuantityRows({
  counted: { rows, sources, isOrdered, load },
}: {
  counted: Counted;
}) {
  // The first ones can be typed into at once, and the others follow.
  const limit = Math.max(8, useDeferredValue(rows.length, 0));
  return (
    <View style={styles.list}>
      <MoreToCome load={{ ...load, isLoading: load.isLoading && rows.length === 0 }} />
      {rows.slice(0, limit).map((row, index) => (
        <View key={row.key} style={index > 0 && styles.line}>
          <Block row={row} preset={lineOf(row, sources)} isOrdered={isOrdered} />
        </View>
      ))}
      {rows.length === 0 && !load.isLoading && !load.failure && <Empty />}
    </View>
  );
}

const inputs = [
  { field: 'qcQuantity', title: '质检数' },
  { field: 'qualifiedQuantity', title: '合格数' },
  { field: 'unqualifiedQuantity', title: '不合格数' },
] as const;

type BlockProps = { row: QuantityRow; preset: QcSkuLine; isOrdered: boolean };

function Block({ row, preset, isOrdered }: BlockProps) {
  const { skuId } = row.name;
  const color = withCode(row.colorCode, row.colorName);
  const title = skuId ? row.skuCode || '-' : color;
  return (
    <View testID="quantity" style={styles.block}>
      {Boolean(title) && <Text style={text.strong}>{title}</Text>}
      <View style={styles.facts}>
        {skuId && (
          <>
            <Fact label="颜色: " value={row.colorCode && color} style={styles.fact} />
            <Fact label="尺码: " value={row.sizeName} style={styles.fact} />
            <Fact label="号型: " value={row.shapeName} style={styles.fact} />
          </>
        )}
        {isOrdered && (
          <Fact label="单据数: " value={row.orderQuantity} empty="" style={styles.fact} />
        )}
        <Fact label="已质检数: " value={row.alreadyQcQuantity} empty="" style={styles.fact} />
      </View>
      <View style={styles.inputs}>
        {inputs.map(({ field, title }) => (
          <View key={field} style={styles.input}>
            <Text style={text.note}>{title}</Text>
            <NumberField
              name={`typed.${row.key}.${field}`}
              title={title}
              placeholder="请输入"
              numberComponents={{ preset: preset[field] }}
              itemStyle={styles.number}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { ...panel, marginBottom: space.s, paddingHorizontal: space.m },
  line: { borderTopWidth: 1, borderTopColor: color.background },
  block: { gap: space.s, paddingVertical: space.m },
  facts: { flexDirection: 'row', flexWrap: 'wrap' },
  fact: { width: '50%' },
  inputs: { flexDirection: 'row', gap: space.s },
  input: { flex: 1 },
  number: { width: '100%', height: 40, borderRadius: radius.m },
});
