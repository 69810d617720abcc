import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { color, radius, space, text } from '@/components/theme';
import { formatText } from '@/utils/format';

import type { SizeLine } from './sizes';

type Measure = number | string | null;

export type MeasuringPosition = {
  measuringPosition?: string | null;
  errorRangeMinus?: Measure;
  differentRange?: Measure;
  samplePlateValue?: Measure;
  lines: readonly SizeLine[];
};

type Props = MeasuringPosition & { isLast: boolean };

/** One measuring position: its value in every size, and what it may differ by. */
export function MeasuringBlock({ measuringPosition, lines, isLast, ...position }: Props) {
  return (
    <View style={!isLast && styles.line}>
      <View style={styles.head}>
        <View style={styles.dot} />
        <Text style={styles.position}>{formatText(measuringPosition)}</Text>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View style={styles.table}>
          {lines.map(({ label, cells }) => (
            <View key={label ?? ''} style={styles.row}>
              {label && (
                <View style={[styles.cell, styles.washing]}>
                  <Text style={styles.value}>{label}</Text>
                </View>
              )}
              {cells.map(({ sizeName, sizeData }, index) => (
                <View key={index} style={styles.cell}>
                  <Text numberOfLines={1} style={styles.label}>
                    {formatText(sizeName)}
                  </Text>
                  <Text numberOfLines={1} style={styles.value}>
                    {formatText(sizeData)}
                  </Text>
                </View>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      <View style={styles.foot}>
        <Fact label="误差范围: " value={position.errorRangeMinus} empty="" />
        <Fact label="档差: " value={position.differentRange} empty="" />
        <Fact label="样板值(S): " value={position.samplePlateValue} empty="" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1, borderBottomColor: color.background },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: 40,
    paddingVertical: space.xs,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: color.primary },
  position: { ...text.strong, flexShrink: 1 },
  table: { gap: 1, borderRadius: radius.m, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 1 },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 56,
    paddingHorizontal: 2,
    backgroundColor: color.background,
  },
  washing: { backgroundColor: color.border },
  foot: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: space.s,
    paddingVertical: space.m,
  },
  label: { ...text.note },
  value: { ...text.small },
});
