import { StyleSheet, Text, View } from 'react-native';

import { color, radius, space, text } from '@/components/theme';

type Props = { title: string; reason?: string | null };

/** Why something was refused: `<ReasonBox title="拒单原因:" reason={refusedReason} />`. Nothing without one. */
export function ReasonBox({ title, reason }: Props) {
  if (!reason) return null;
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{title}</Text>
      <Text selectable style={styles.reason}>
        {reason}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: space.m, borderRadius: radius.m, backgroundColor: 'rgba(214, 50, 0, 0.05)' },
  title: { ...text.small, fontWeight: 'bold', color: color.remove },
  reason: { ...text.small, color: color.remove },
});
