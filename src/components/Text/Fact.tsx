import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import { color, text } from '@/components/theme';

type Props = Omit<TextProps, 'children'> & {
  /** With its colon, as it stands: "交付日期: ". */
  label: string;
  /** A text, a number, or pieces of text with a look of their own. */
  value?: ReactNode;
  valueStyle?: StyleProp<TextStyle>;
  /** What stands for a missing value. 0 isn't missing. */
  empty?: string;
};

/** A labelled value in one flow of text. Both take their size from `style`. */
export function Fact({ label, value, valueStyle, empty = '-', style, ...line }: Props) {
  const isMissing = value === undefined || value === null || value === '';
  return (
    <Text {...line} style={[text.small, style]}>
      <Text style={styles.label}>{label}</Text>
      <Text style={valueStyle}>{isMissing ? empty : value}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({ label: { color: color.secondary } });
