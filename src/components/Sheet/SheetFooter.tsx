import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color, fontSize, space } from '@/components/theme';

type Props = {
  cancelText: string;
  onCancel: () => void;
  confirmText: string;
  confirmIcon?: IconName;
  onConfirm: () => void;
};

/** Two answers side by side at the foot of a sheet: the one on the right applies what was chosen. */
export function SheetFooter({ cancelText, onCancel, confirmText, confirmIcon, onConfirm }: Props) {
  return (
    <View style={styles.footer}>
      <Pressable role="button" onPress={onCancel} style={styles.action}>
        <Text style={styles.cancel}>{cancelText}</Text>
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
  cancel: { fontSize: fontSize.body, color: color.text },
  confirm: { fontSize: fontSize.body, color: color.primary },
});
