import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color, fontSize, space } from '@/components/theme';

type Props = {
  onReset: () => void;
  confirmText: string;
  confirmIcon?: IconName;
  onConfirm: () => void;
};

/** "重置" beside the action that applies the choices. */
export function ChoiceFooter({ onReset, confirmText, confirmIcon, onConfirm }: Props) {
  return (
    <View style={styles.footer}>
      <Pressable role="button" onPress={onReset} style={styles.action}>
        <Text style={styles.reset}>重置</Text>
      </Pressable>
      <View style={styles.line} />
      <Pressable role="button" onPress={onConfirm} style={styles.action}>
        {confirmIcon && <Icon name={confirmIcon} size={16} color={color.primary} />}
        <Text style={styles.confirm}>{confirmText}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    height: 56,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
  line: { width: 1, backgroundColor: color.background },
  reset: { fontSize: fontSize.body, color: color.text },
  confirm: { fontSize: fontSize.body, color: color.primary },
});
