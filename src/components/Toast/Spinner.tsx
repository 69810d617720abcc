import { Animated, Easing, StyleSheet, View, type ColorValue } from 'react-native';

import { useLoop } from './useLoop';

type Props = { color?: ColorValue; size: number };

const bars = Array.from({ length: 12 }, (_, index) => index);

/** Twelve bars that fade away one behind the other. */
export function Spinner({ color, size }: Props) {
  const turn = useLoop(800, Easing.linear);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      {bars.map((bar) => (
        <View
          key={bar}
          style={[
            styles.layer,
            { opacity: 1 - 0.0625 * bar, transform: [{ rotate: `${(bar + 1) * 30}deg` }] },
          ]}
        >
          <View
            style={{
              width: 2,
              height: 0.25 * size,
              borderRadius: 0.4 * size,
              backgroundColor: color,
            }}
          />
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center' },
});
