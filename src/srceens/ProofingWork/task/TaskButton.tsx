import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color } from '@/components/theme';

type Props = {
  icon: IconName;
  label: string;
  size: number;
  isPrimary?: boolean;
  onPress: () => void;
  /** Stands below the glyph. */
  children?: ReactNode;
};

export function TaskButton({ icon, label, size, isPrimary = false, onPress, children }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { width: size, height: size, borderRadius: size / 2 },
        isPrimary && styles.primary,
        pressed && styles.pressed,
      ]}
    >
      <Icon
        name={icon}
        size={size > 60 ? 32 : 24}
        color={isPrimary ? color.white : color.primary}
      />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: color.white,
    boxShadow: '0 2px 8px rgba(19, 21, 35, 0.08)',
  },
  primary: { backgroundColor: color.primary },
  pressed: { opacity: 0.7 },
});
