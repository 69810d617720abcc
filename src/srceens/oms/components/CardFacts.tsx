import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { text } from '@/components/theme';

export type CardFact = {
  label: string;
  /** Null leaves the place after the label empty; without any value there is no line at all. */
  value?: ReactNode;
};

type Props = {
  title: string | null | undefined;
  facts: readonly CardFact[];
  style?: StyleProp<ViewStyle>;
  /** False where a tap on the text opens the record. */
  selectable?: boolean;
};

/**
 * A bold title with labelled lines below it, as a statement has them:
 * `<CardFacts title={reconciliationName} facts={[{ label: '对账单号', value: code }]} />`.
 */
export function CardFacts({ title, facts, style, selectable = true }: Props) {
  return (
    <View style={[styles.column, style]}>
      <Text selectable={selectable} style={text.strong}>
        {title}
      </Text>
      {facts.map(
        ({ label, value }) =>
          value !== undefined && (
            <Fact key={label} selectable={selectable} label={`${label}: `} value={value} empty="" />
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { flex: 1 } });
