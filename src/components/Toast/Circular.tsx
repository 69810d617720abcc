import type { ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View, type ColorValue } from 'react-native';

import { useLoop } from './useLoop';

type Props = { color?: ColorValue; size: number };

const easeInOut = Easing.inOut(Easing.ease);

/**
 * An arc that grows to three quarters of a circle and shrinks again while it turns. It is made of turning
 * views alone: the phone moves those by itself, however busy the app is.
 */
export function Circular({ color, size }: Props) {
  const growth = useLoop(1400, easeInOut);
  const turn = useLoop(1400, Easing.linear);
  const degrees = (half: number, end: number) =>
    growth.interpolate({
      inputRange: [0, 0.5, 1],
      outputRange: ['0deg', `${half}deg`, `${end}deg`],
    });

  const whole = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '270deg'] });
  const [tail, middle, head] = [degrees(135, 450), degrees(269, 450), degrees(403, 450)];
  // Never quite closed: two edges that meet leave a speck on the screen.
  const sweep = growth.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: ['-177deg', '-44deg', '-177deg'],
  });

  const width = Math.round(size / 11);
  const ring = { borderColor: color, borderWidth: width, borderRadius: size / 2 };
  const end = { width, height: width, borderRadius: width / 2, backgroundColor: color };
  return (
    <Turned by={whole} size={size} isPlaced>
      {[tail, middle].map((start, index) => (
        // Two half planes, turned against each other: the ring shows where they meet.
        <Turned key={index} by={start} size={size}>
          <Half size={size}>
            <Turned by={sweep} size={size}>
              <Half size={size}>
                <View style={[{ width: size, height: size }, ring]} />
              </Half>
            </Turned>
          </Half>
        </Turned>
      ))}
      {[tail, head].map((place, index) => (
        <Turned key={index} by={place} size={size}>
          <View style={[styles.end, end]} />
        </Turned>
      ))}
    </Turned>
  );
}

type TurnedProps = {
  by: Animated.AnimatedInterpolation<string>;
  size: number;
  /** Takes its place in the layout; the others lie above one another. */
  isPlaced?: boolean;
  children: ReactNode;
};

function Turned({ by, size, isPlaced = false, children }: TurnedProps) {
  return (
    <Animated.View
      style={[
        { width: size, height: size, transform: [{ rotate: by }] },
        !isPlaced && styles.above,
      ]}
    >
      {children}
    </Animated.View>
  );
}

/** Shows the right half of what is in it. */
function Half({ size, children }: { size: number; children: ReactNode }) {
  return (
    <View style={[styles.half, { left: size / 2, width: size / 2, height: size }]}>
      <View style={{ marginLeft: -size / 2, width: size, height: size }}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { position: 'absolute', top: 0, left: 0 },
  half: { position: 'absolute', overflow: 'hidden' },
  end: { alignSelf: 'center' },
});
