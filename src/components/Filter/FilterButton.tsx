import { StyleSheet, Text } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import type { IconName } from '@/components/Icon/glyphs';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';

type Props = {
  text: string;
  isActive: boolean;
  isOpen: boolean;
  onPress: () => void;
  /** Stands in the place of the arrow, for what opens no drop-down. */
  icon?: IconName;
};

/** Opens and closes a drop-down of the bar. */
export function FilterButton({ text, isActive, isOpen, onPress, icon }: Props) {
  return (
    <SmallPressable
      role="button"
      aria-expanded={isOpen}
      hitSlop={space.s}
      onPress={onPress}
      style={[styles.button, isActive && styles.active]}
    >
      <Text numberOfLines={1} style={[styles.text, isActive && styles.activeText]}>
        {text}
      </Text>
      <Icon
        name={icon ?? (isOpen ? 'a-jiantoua3xialashang' : 'a-jiantoua2xialaxia')}
        size={16}
        color={isActive ? color.primary : color.secondary}
      />
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    minWidth: 72,
    // A long name leaves room for the filters after it.
    maxWidth: 200,
    height: 32,
    paddingLeft: space.m,
    paddingRight: space.s,
    borderRadius: 16,
    backgroundColor: color.background,
  },
  active: { backgroundColor: color.primaryTint },
  text: { ...text.body, flexShrink: 1 },
  activeText: { color: color.primary },
});
