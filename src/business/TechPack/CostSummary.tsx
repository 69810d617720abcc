import { StyleSheet, Text, View } from 'react-native';

import { FallImg } from '@/components/Image/FallImg';
import { color, panel, space, text } from '@/components/theme';

import type { Amount } from './costTexts';

export type CostTotals = { totalCost?: Amount; pureCost?: Amount; magnification?: Amount };

type Props = {
  totals: CostTotals;
  /** Writes an amount with two decimals. */
  toMoney: (amount: Amount) => string;
};

export function CostSummary({ totals, toMoney }: Props) {
  const { totalCost, pureCost, magnification } = totals;
  const items = [
    {
      title: '总费用',
      icon: require('../../../assets/TotalCost.png'),
      value: `¥${toMoney(totalCost)}`,
      style: styles.total,
    },
    {
      title: '纯费用',
      icon: require('../../../assets/PureCost.png'),
      value: `¥${toMoney(pureCost)}`,
    },
    {
      title: '倍率',
      icon: require('../../../assets/Magnification.png'),
      value: magnification ?? '-',
    },
  ];
  return (
    <View style={styles.row}>
      {items.map(({ title, icon, value, style }) => (
        <View key={title} style={styles.item}>
          <View style={styles.icon}>
            <FallImg source={icon} />
          </View>
          <View style={styles.texts}>
            <Text style={text.note}>{title}</Text>
            <Text style={[styles.value, style]}>{value}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...panel,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: space.s,
    padding: space.m,
  },
  item: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: space.s, minWidth: 80 },
  icon: { width: 32, height: 32 },
  texts: { flexShrink: 1 },
  value: { ...text.small, fontWeight: '600' },
  total: { color: color.remove },
});
