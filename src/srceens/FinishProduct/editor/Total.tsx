import { useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { panel, space, text } from '@/components/theme';

import { lineOf, qualifiedRate, sumOf } from '../quantities';
import type { Counted } from './useCounted';
import type { QcValues } from './values';

/** The lines as they stand, with what is being typed. */
function useLines({ rows, sources }: Counted) {
  const typed = useWatch<QcValues, 'typed'>({ name: 'typed' });
  return rows.map((row) => lineOf(row, { ...sources, typed }));
}

export function Total({ counted }: { counted: Counted }) {
  const { rows, isOrdered } = counted;
  const lines = useLines(counted);
  const totals: [label: string, total: number][] = [
    ['已质检数:', sumOf(rows, 'alreadyQcQuantity')],
    ['质检数:', sumOf(lines, 'qcQuantity')],
    ['合格数:', sumOf(lines, 'qualifiedQuantity')],
    ['不合格数:', sumOf(lines, 'unqualifiedQuantity')],
  ];
  if (isOrdered) totals.unshift(['单据数：', sumOf(rows, 'orderQuantity')]);
  return (
    <Card title="合计">
      <View style={styles.totals}>
        {totals.map(([label, total]) => (
          <View key={label} style={styles.line}>
            <Text style={text.note}>{label}</Text>
            <Text style={text.small}>{total}</Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

export function PassRate({ counted }: { counted: Counted }) {
  return (
    <View style={[styles.line, styles.rate]}>
      <Text style={text.strong}>合格率</Text>
      <Text style={text.strong}>{qualifiedRate(useLines(counted))}%</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  totals: { gap: space.s, paddingBottom: space.m },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  rate: { ...panel, padding: space.m },
});
