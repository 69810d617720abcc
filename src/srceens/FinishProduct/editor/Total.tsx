import { useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { apart } from '@/components/Layout/apart';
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
  return (
    <Card title="合计">
      <View style={styles.totals}>
        <Totals counted={counted} />
      </View>
    </Card>
  );
}

function Totals({ counted }: { counted: Counted }) {
  const { rows, isOrdered } = counted;
  const lines = useLines(counted);
  return (
    <>
      {isOrdered && <Line label="单据数：" total={sumOf(rows, 'orderQuantity')} />}
      <Line label="已质检数:" total={sumOf(rows, 'alreadyQcQuantity')} />
      <Line label="质检数:" total={sumOf(lines, 'qcQuantity')} />
      <Line label="合格数:" total={sumOf(lines, 'qualifiedQuantity')} />
      <Line label="不合格数:" total={sumOf(lines, 'unqualifiedQuantity')} />
    </>
  );
}

function Line({ label, total }: { label: string; total: number }) {
  return (
    <View style={styles.line}>
      <Text style={text.note}>{label}</Text>
      <View style={[styles.place, apart.box]}>
        <Text style={[styles.total, apart.content]}>{total}</Text>
      </View>
    </View>
  );
}

export function PassRate({ counted }: { counted: Counted }) {
  return (
    <View style={[styles.line, styles.rate]}>
      <Text style={text.strong}>合格率</Text>
      <View style={[styles.place, apart.box]}>
        <Text style={[styles.percent, apart.content]}>{qualifiedRate(useLines(counted))}%</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  totals: { gap: space.s, paddingBottom: space.m },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  place: { width: 120 },
  total: { ...text.small, height: 20, textAlign: 'right' },
  percent: { ...text.strong, height: 22, textAlign: 'right' },
  rate: { ...panel, padding: space.m },
});
