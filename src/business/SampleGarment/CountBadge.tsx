import { StyleSheet, Text } from 'react-native';

import { color, radius, text } from '@/components/theme';

/** A number of pieces that can't be changed. */
export function CountBadge({ count }: { count: number }) {
  return <Text style={styles.badge}>x{count}</Text>;
}

const styles = StyleSheet.create({
  badge: {
    ...text.small,
    minWidth: 44,
    paddingVertical: 2,
    borderRadius: radius.s,
    backgroundColor: color.background,
    textAlign: 'center',
  },
});
