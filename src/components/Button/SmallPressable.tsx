import type { ComponentProps, ReactNode } from 'react';
import { Platform, StyleSheet, View, type Insets } from 'react-native';

import { Pressable } from './Pressable';

type Props = Omit<ComponentProps<typeof Pressable>, 'children' | 'hitSlop'> & {
  /** How far around its face it can be hit: enough to make it 44 points. */
  hitSlop?: number | Insets;
  children?: ReactNode;
};

/** For a face smaller than a finger: a `Pressable` whose `hitSlop` counts in a browser too. */
export function SmallPressable({ hitSlop = 12, children, ...pressable }: Props) {
  return (
    // eslint-disable-next-line no-restricted-syntax
    <Pressable {...pressable} hitSlop={hitSlop}>
      {Platform.OS === 'web' && <View style={[styles.around, placeOf(hitSlop)]} />}
      {children}
    </Pressable>
  );
}

function placeOf(hitSlop: number | Insets) {
  if (typeof hitSlop === 'number') return { inset: -hitSlop };
  const { top = 0, right = 0, bottom = 0, left = 0 } = hitSlop;
  return { top: -top, right: -right, bottom: -bottom, left: -left };
}

const styles = StyleSheet.create({
  // Behind the face, which may hold buttons of its own.
  around: { position: 'absolute', zIndex: -1 },
});
