import { StyleSheet, Text, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { color, radius, space, text } from '@/components/theme';
import { asList } from '@/utils/asList';

import { counted, Section } from './Section';
import type { SectionProps } from './types';

/** For whom else the supplier works. */
export function CooperationBrands({ detail: { supplierCooperationBrands } }: SectionProps) {
  return (
    <Section title={counted('合作品牌', supplierCooperationBrands)}>
      {asList(supplierCooperationBrands).map(({ brand, year, category, ratio }, index) => (
        <View key={index} style={styles.row}>
          <View style={styles.tile}>
            <Text numberOfLines={2} style={styles.brand}>
              {brand}
            </Text>
          </View>
          <View style={styles.facts}>
            <Fact label="合作年限: " value={year} empty="" />
            <Fact label="合作品类: " value={category} empty="" />
            <Fact label="合作体量: " value={ratio} empty="" />
          </View>
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    padding: space.xs,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  brand: { ...text.strong, textAlign: 'center' },
  facts: { flex: 1 },
});
