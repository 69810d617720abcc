import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Desc } from '@/components/InfoCard/Desc';
import { color, radius, space } from '@/components/theme';
import type { SpecialProcessItem } from '@/services/developecenter/proofingOrder';
import { formatText } from '@/utils/format';

import { CostCard } from './CostCard';
import { formatPrice, type Amount } from './costTexts';

type Props = {
  technique: Omit<SpecialProcessItem, 'id' | 'imageUrl'>;
  /** Fills a box of 80 by 80. */
  picture: ReactNode;
  toMoney: (amount: Amount) => string;
};

/** One special technique of a garment: a print, an embroidery, a wash. */
export function TechniqueCard({ technique, picture, toMoney }: Props) {
  const { technologyName, position, taxPrice, qty, magnification, additionalCost, money } =
    technique;
  return (
    <CostCard title={technologyName} line={technique}>
      <View style={styles.row}>
        <View style={styles.picture}>{picture}</View>
        <View style={styles.facts}>
          <Desc
            options={[
              { label: '部位', value: formatText(position) },
              { label: '含税单价', value: formatPrice(taxPrice) },
              { label: '数量', value: formatText(qty) },
              { label: '倍率', value: formatText(magnification) },
              { label: '附加费用', value: formatPrice(additionalCost) },
              { label: '金额', value: `¥ ${toMoney(money)}` },
            ]}
          />
        </View>
      </View>
    </CostCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m },
  picture: {
    width: 80,
    height: 80,
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  facts: { flex: 1 },
});
