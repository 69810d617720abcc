import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, Text, type LayoutRectangle } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { color, space, text } from '@/components/theme';

import type { TabTitle } from './useTabbedScroll';

type Props = { data: TabTitle[]; activeIndex: number; onPress: (key: string) => void };

/** The titles of sections, in a strip that keeps the active one in its middle. */
export function Tabs({ data, activeIndex, onPress }: Props) {
  const strip = useRef<ScrollView>(null);
  const isCentred = useRef(false);
  const [width, setWidth] = useState(0);
  const [places, setPlaces] = useState<Record<string, LayoutRectangle>>({});
  const place = places[data[activeIndex]?.key];

  const x = place && width > 0 ? Math.max(0, place.x + (place.width - width) / 2) : null;
  useEffect(() => {
    if (x === null) return;
    strip.current?.scrollTo({ x, animated: isCentred.current });
    isCentred.current = true;
  }, [x]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.strip}
    >
      {data.map(({ key, title }, index) => (
        <SmallPressable
          key={key}
          role="tab"
          aria-selected={index === activeIndex}
          tabIndex={index === activeIndex ? 0 : -1}
          hitSlop={2}
          onPress={() => onPress(key)}
          onLayout={({ nativeEvent }) => {
            const { layout } = nativeEvent;
            setPlaces((known) => ({ ...known, [key]: layout }));
          }}
          style={styles.tab}
        >
          <Text style={[text.muted, index === activeIndex && styles.active]}>{title}</Text>
        </SmallPressable>
      ))}
      {place && <Underline left={place.x + space.m} width={place.width - 2 * space.m} />}
    </ScrollView>
  );
}

/** Slides to its new place. */
function Underline({ left, width }: { left: number; width: number }) {
  const [drawn] = useState(() => ({
    left: new Animated.Value(left),
    width: new Animated.Value(width),
  }));
  useEffect(() => {
    const slide = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: 200, useNativeDriver: false });
    Animated.parallel([slide(drawn.left, left), slide(drawn.width, width)]).start();
  }, [drawn, left, width]);
  return <Animated.View style={[styles.underline, drawn]} />;
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: 40 },
  tab: { height: 40, justifyContent: 'center', paddingHorizontal: space.m },
  active: { fontWeight: '700', color: color.primary },
  underline: { position: 'absolute', bottom: 0, height: 2, backgroundColor: color.primary },
});
