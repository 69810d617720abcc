import { useEffect, useState } from 'react';
import { Animated, Platform, type EasingFunction } from 'react-native';

/** Runs from 0 to 1 in so many milliseconds, again and again. */
export function useLoop(duration: number, easing: EasingFunction): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = { toValue: 1, duration, easing, useNativeDriver: Platform.OS !== 'web' };
    const loop = Animated.loop(Animated.timing(value, run));
    loop.start();
    return () => loop.stop();
  }, [value, duration, easing]);
  return value;
}
