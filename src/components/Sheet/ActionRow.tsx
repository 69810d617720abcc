import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Press } from '@/components/Button/ButtonWrapper';
import { Pressable } from '@/components/Button/Pressable';
import { RunningLabel } from '@/components/Button/RunningLabel';
import type { IconName } from '@/components/Icon/glyphs';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';

/** Two answers side by side at the foot of a sheet or a dialog. */
export function ActionRow({ left, right }: { left: ReactNode; right: ReactNode }) {
  return (
    <View style={styles.row}>
      {left}
      <View style={styles.line} />
      {right}
    </View>
  );
}

type ActionProps = { label: string; color: string; icon?: IconName; onPress: Press };

export function Action({ label, color: labelColor, icon, onPress }: ActionProps) {
  const { isRunning } = onPress;
  return (
    <Pressable
      role="button"
      aria-busy={isRunning}
      act={label}
      onPress={onPress}
      style={styles.action}
    >
      <RunningLabel isRunning={isRunning} color={labelColor}>
        {icon && <Icon name={icon} size={16} color={labelColor} style={styles.icon} />}
        <Text style={[text.body, { color: labelColor }]}>{label}</Text>
      </RunningLabel>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: 56,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  line: { width: 1, backgroundColor: color.background },
  action: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { marginRight: space.xs },
});
