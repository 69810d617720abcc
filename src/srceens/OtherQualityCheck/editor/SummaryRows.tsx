import { router } from 'expo-router';
import { sumBy } from 'es-toolkit';
import { useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, panel, space, text } from '@/components/theme';
import type { QcSkuLine } from '@/services/productordercenter/productQc';

import type { QcKind } from '../kind';
import type { QcValues } from './values';

const sumOf = (lines: QcSkuLine[], field: 'qcQuantity' | 'qualifiedQuantity') =>
  sumBy(lines, (line) => Number(line[field]) || 0);

/** Leads to those parts of a check that have pages of their own, and says how much each part contains. */
export function SummaryRows({ kind }: { kind: QcKind }) {
  const [skus, items, sizes] = useWatch<QcValues, ['qcSkus', 'qcQualities', 'qcSizes']>({
    name: ['qcSkus', 'qcQualities', 'qcSizes'],
  });
  const inspected = sumOf(skus, 'qcQuantity');
  const open = (part: string) => () => router.push(`${kind.path}/edit/${part}` as '/');
  return (
    <View>
      <Row
        title="质检统计"
        summary={`共质检${inspected}件`}
        count={inspected}
        // Only the check of a sample shows its unqualified pieces here.
        unqualified={kind.isStyle ? undefined : inspected - sumOf(skus, 'qualifiedQuantity')}
        unit="件"
        onPress={open('qualityInspectionStatistics')}
      />
      <Row
        title="品质质检"
        summary={`共${items.length}项`}
        count={items.length}
        unqualified={items.filter(({ qcQualifiedStatus }) => !qcQualifiedStatus).length}
        unit="项"
        onPress={open('qualityProject')}
      />
      <Row
        title="尺寸质检"
        summary={`共${sizes.length}项`}
        count={sizes.length}
        onPress={open('sizeCheck')}
      />
    </View>
  );
}

type RowProps = {
  title: string;
  /** Shown once there is something to count. */
  summary: string;
  count: number;
  unqualified?: number;
  unit?: string;
  onPress: () => void;
};

function Row({ title, summary, count, unqualified, unit, onPress }: RowProps) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      {count > 0 && (
        <Text style={text.small}>
          {summary}
          {unqualified !== undefined &&
            (unqualified > 0 ? (
              <Text style={{ color: color.remove }}>{` ${unqualified}${unit}不合格`}</Text>
            ) : (
              <Text style={{ color: color.success }}> 全部合格</Text>
            ))}
        </Text>
      )}
      <Icon name="youlayou" size={16} color={color.secondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...panel,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: 48,
    marginBottom: space.s,
    paddingHorizontal: space.m,
  },
  title: { ...text.strong, flex: 1 },
});
