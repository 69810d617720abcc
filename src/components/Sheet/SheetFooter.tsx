import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color, space, text } from '@/components/theme';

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
        <Text style={text.body}>{cancelText}</Text>
      </Pressable>
      <View style={styles.line} />
      <Pressable role="button" onPress={onConfirm} style={styles.action}>
        {confirmIcon && <Icon name={confirmIcon} size={16} color={color.primary} />}
        <Text style={text.link}>{confirmText}</Text>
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
});
