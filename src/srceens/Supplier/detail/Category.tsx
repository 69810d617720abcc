import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { color, radius, space, text } from '@/components/theme';
import { asList } from '@/utils/asList';

import { counted, Section } from './Section';
import type { SectionProps } from './types';

/** What the supplier makes best, and how much of its work that is. */
export function Category({ detail: { supplierGoodAtCategorys } }: SectionProps) {
  return (
    <Section title={counted('擅长品类', supplierGoodAtCategorys)}>
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {asList(supplierGoodAtCategorys).map(({ categoryName, ratio }, index) => (
          <View key={index} style={styles.chip}>
            <Text numberOfLines={1} style={text.body}>
              {categoryName}
            </Text>
            <Text style={text.note}>{ratio}%</Text>
          </View>
        ))}
      </ScrollView>
    </Section>
  );
}

const styles = StyleSheet.create({
  chips: { gap: space.s },
  chip: {
    alignItems: 'center',
    minWidth: 64,
    maxWidth: 108,
    padding: space.s,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
});
