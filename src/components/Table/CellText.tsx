import { StyleSheet, Text, type TextProps } from 'react-native';

import { text } from '@/components/theme';

/** A text as the table's own cells show it, for what `render` draws. */
export function CellText({ style, ...props }: TextProps) {
  return <Text {...props} style={[cellText, style]} />;
}

export const { cellText } = StyleSheet.create({ cellText: { ...text.small, lineHeight: 16 } });
