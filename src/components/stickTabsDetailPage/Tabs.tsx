import { useIsFocused } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, Text, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { color, space, text } from '@/components/theme';

import type { TabTitle } from './useTabbedScroll';

type Place = { left: number; width: number };

type Props = { data: TabTitle[]; activeIndex: number; onPress: (key: string) => void };

/** The titles of sections, in a strip that keeps the active one in its middle. */
export function Tabs({ data, activeIndex, onPress }: Props) {
  const strip = useRef<ScrollView>(null);
  const row = useRef<View>(null);
  const active = useRef<View>(null);
  const [width, setWidth] = useState(0);
  const [place, setPlace] = useState<Place>();
  const isPlaced = useRef(false);
  const isFocused = useIsFocused();

  // Measuring takes time whenever a page with tabs opens: only the active tab is measured, if it may have moved.
  const titles = data.map(({ title }) => title).join();
  useEffect(() => {
    // While another page covers this one, a browser says that nothing has a size.
    if (!row.current || !width || !isFocused) return;
    active.current?.measureLayout(row.current, (x, _y, tabWidth) => {
      setPlace({ left: x + space.m, width: tabWidth - 2 * space.m });
      const centred = Math.max(0, x + (tabWidth - width) / 2);
      if (centred || isPlaced.current) {
        strip.current?.scrollTo({ x: centred, animated: isPlaced.current });
      }
      isPlaced.current = true;
    });
  }, [activeIndex, titles, width, isFocused]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      // While the keyboard is open, the first tap on a tab already turns to it, and doesn't only close the keyboard.
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.strip}
    >
      <View ref={row} style={styles.row}>
        {data.map(({ key, title }, index) => {
          const isActive = index === activeIndex;
          return (
            <SmallPressable
              key={key}
              ref={isActive ? active : undefined}
              role="tab"
              aria-selected={isActive}
              tabIndex={isActive ? 0 : -1}
              hitSlop={2}
              onPress={() => onPress(key)}
              style={styles.tab}
            >
              <Text style={[text.muted, isActive && styles.active]}>{title}</Text>
            </SmallPressable>
          );
        })}
        {place && <Underline {...place} />}
      </View>
    </ScrollView>
  );
}

/** Slides to its new place. */
function Underline({ left, width }: Place) {
  const [drawn] = useState(() => ({
    left: new Animated.Value(left),
    width: new Animated.Value(width),
  }));
  const isNew = useRef(true);
  useEffect(() => {
    if (!isNew.current) {
      const slide = (value: Animated.Value, toValue: number) =>
        Animated.timing(value, { toValue, duration: 200, useNativeDriver: false });
      Animated.parallel([slide(drawn.left, left), slide(drawn.width, width)]).start();
    }
    isNew.current = false;
  }, [drawn, left, width]);
  return <Animated.View style={[styles.underline, drawn]} />;
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: 40 },
  row: { flexDirection: 'row' },
  tab: { height: 40, justifyContent: 'center', paddingHorizontal: space.m },
  active: { fontWeight: '700', color: color.primary },
  underline: { position: 'absolute', bottom: 0, height: 2, backgroundColor: color.primary },
});
