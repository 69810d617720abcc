import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';

import { color } from '@/components/theme';
import { longSubmits } from '@/utils/useSubmit';

import { useLoop } from './useLoop';

/** Runs along the upper edge of the screen while something that was submitted is on its way. */
export function SubmitSign() {
  const isShown = useStore(longSubmits, (count) => count > 0);
  return isShown && <Line />;
}

function Line() {
  const { top } = useSafeAreaInsets();
  const growth = useLoop(1200, easeOut);
  const opacity = growth.interpolate({ inputRange: [0, 0.6, 1], outputRange: [1, 1, 0] });
  return (
    <View role="progressbar" aria-label="正在提交" style={[styles.place, { top }]}>
      <Animated.View style={[styles.line, { opacity, transform: [{ scaleX: growth }] }]} />
    </View>
  );
}

const easeOut = Easing.out(Easing.cubic);

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, height: 3, pointerEvents: 'none' },
  line: { flex: 1, backgroundColor: color.primary },
});
