import { StyleSheet, Text, View } from 'react-native';

import { color, panel, space, text } from '@/components/theme';

/** Undefined until they are known. */
type Props = { pieces?: number; orders?: number };

/** How much waits to be taken. */
export function PendingTotals({ pieces, orders }: Props) {
  return (
    <View style={styles.card}>
      <Total label="待接总件数" value={pieces} />
      <View style={styles.rule} />
      <Total label="待接总单数" value={orders} />
    </View>
  );
}

function Total({ label, value }: { label: string; value?: number }) {
  return (
    <View style={styles.total}>
      <Text selectable style={styles.figure}>
        {value ?? '-'}
      </Text>
      <Text style={text.note}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...panel,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: space.m,
  },
  rule: { width: 1, height: 48, backgroundColor: color.border },
  total: { flex: 1, alignItems: 'center' },
  figure: { fontSize: 32, lineHeight: 40, fontWeight: 'bold', color: color.text },
});
