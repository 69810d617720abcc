import { StyleSheet, Text, type TextProps } from 'react-native';

import { color, fontSize } from '@/components/theme';

/** A text as the table's own cells show it, for what `render` draws. */
export function CellText({ style, ...text }: TextProps) {
  return <Text {...text} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: { fontSize: fontSize.small, lineHeight: 16, color: color.text },
});
