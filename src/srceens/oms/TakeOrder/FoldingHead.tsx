import { useState, type ReactNode } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { space } from '@/components/theme';

const height = 100;
/** How far the list is scrolled when the head is gone. */
const folded = 160;

type Props = {
  head: ReactNode;
  /** A list that reports its offset to `onScroll`, with `belowHead` in its style. */
  children: (onScroll: (offset: number) => void) => ReactNode;
};

/**
 * A head that gives its room to the list as that scrolls. The list is moved and never resized: with a
 * few rows another height would change the offset, and the offset the height again.
 */
export function FoldingHead({ head, children }: Props) {
  const [{ offset, scrollTo }] = useState(createOffset);
  const follow = (outputRange: number[]) =>
    offset.interpolate({ inputRange: [50, 80, 120, folded], outputRange, extrapolate: 'clamp' });
  return (
    <View style={styles.window}>
      <Animated.View
        style={[styles.page, { transform: [{ translateY: follow([0, -40, -60, -height]) }] }]}
      >
        <Animated.View style={[styles.head, { opacity: follow([1, 0.8, 0.4, 0]) }]}>
          {head}
        </Animated.View>
        {children(scrollTo)}
      </Animated.View>
    </View>
  );
}

/** The list's offset, but no more than `folded`: each change draws the page again, and then nothing moves. */
function createOffset() {
  const offset = new Animated.Value(0);
  let last = 0;
  const scrollTo = (y: number) => {
    const next = Math.min(y, folded);
    if (next !== last) offset.setValue(next);
    last = next;
  };
  return { offset, scrollTo };
}

/** Lets the last row be seen before the head has folded. */
export const belowHead = { paddingBottom: height };

// To show what has the focus, a browser scrolls hidden parts into view, and nobody could scroll them back.
const overflow = Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden';

const styles = StyleSheet.create({
  window: { flex: 1, overflow },
  page: { ...StyleSheet.absoluteFill, bottom: -height },
  head: { height, paddingBottom: space.s },
});
