import { BlurView } from 'expo-blur';
import { useIsFocused } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackIcon } from '@/components/Layout/BackIcon';
import { color, space } from '@/components/theme';

import { BaseHeaderBar, type HeaderBarProps } from './BaseHeaderBar';

/** The title and the tabs, without the strip behind the status bar. */
export const HEADER_BAR_HEIGHT = 96;

const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);

/** The offset from which the bar hides what is behind it. */
const opaqueFrom = 150;

type Props = HeaderBarProps & { scrollValue: Animated.Value; tabs: ReactNode };

/** Lets the top of the page be seen, and fades in as the page scrolls up. */
export function HeaderBar({ scrollValue, tabs, ...bar }: Props) {
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const [isOpaque, setOpaque] = useState(false);
  useEffect(() => {
    const listener = scrollValue.addListener(({ value }) => setOpaque(value > opaqueFrom));
    return () => scrollValue.removeListener(listener);
  }, [scrollValue]);

  const fade = (inputRange: number[], outputRange: number[]) =>
    scrollValue.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const opacity = fade([0, 110, opaqueFrom], [0, 0.4, 1]);
  return (
    <>
      {isFocused && <StatusBar style={isOpaque ? 'dark' : 'light'} />}
      <AnimatedBlurView tint="light" intensity={100} style={[styles.ground, { opacity }]} />
      <Animated.View
        aria-hidden={!isOpaque}
        // Until it can be seen, taps go to what lies below it.
        style={[styles.bar, !isOpaque && styles.deaf, { opacity, height: HEADER_BAR_HEIGHT + top }]}
      >
        <BaseHeaderBar {...bar} />
        <Animated.View style={{ opacity }}>{tabs}</Animated.View>
      </Animated.View>
      {!isOpaque && (
        <Animated.View style={[styles.floating, { top, opacity: fade([110, 140], [1, 0]) }]}>
          <BackIcon tint={color.background} />
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  bar: { justifyContent: 'space-between', backgroundColor: color.background },
  deaf: { pointerEvents: 'none' },
  floating: { position: 'absolute', left: space.m },
});
