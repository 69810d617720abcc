import { StyleSheet, Text } from 'react-native';

import { color, space, text } from '@/components/theme';

import { pressedIf } from './pressedIf';
import { SmallPressable } from './SmallPressable';

type Props = { title: string; isActive?: boolean; onPress?: () => void };

/** One of several views of the same rows. */
export function CapsuleButton({ title, isActive = false, onPress }: Props) {
  return (
    <SmallPressable
      role="button"
      {...pressedIf(isActive)}
      hitSlop={6}
      onPress={onPress}
      style={[styles.face, isActive && styles.active]}
    >
      <Text style={[text.body, isActive && styles.activeTitle]}>{title}</Text>
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  face: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: space.l,
    borderRadius: 16,
    backgroundColor: color.border,
  },
  active: { backgroundColor: color.primary },
  activeTitle: { fontWeight: '600', color: color.white },
});
