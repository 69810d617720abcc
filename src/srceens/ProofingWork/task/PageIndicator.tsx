import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';

import { color, text } from '@/components/theme';

/** From one dot to the next. */
const pitch = 28;
const ring = 18;

/** As many dots as a narrow phone has room for. */
const most = 12;

type Props = { count: number; index: number };

export function PageIndicator({ count, index }: Props) {
  if (count <= most) return <Dots count={count} index={index} />;
  return (
    <Text style={styles.number}>
      {index + 1}/{count}
    </Text>
  );
}

/** A dot for each page. The ring stretches from the last page to the one that is shown, and follows. */
function Dots({ count, index }: Props) {
  const [way, setWay] = useState(() => wayTo(index, index));
  if (way.to !== index) setWay(wayTo(index, way.to));
  const { from, to, progress } = way;

  useEffect(() => {
    const move = Animated.timing(progress, { toValue: 1, duration: 300, useNativeDriver: false });
    move.start();
    return () => move.stop();
  }, [progress]);

  const over = (outputRange: number[]) =>
    progress.interpolate({ inputRange: [0, 0.5, 1], outputRange });
  const width = over([ring, ring + Math.abs(to - from) * pitch, ring]);
  const translateX = over([from * pitch, Math.min(from, to) * pitch, to * pitch]);
  return (
    <View style={styles.row}>
      <Animated.View style={[styles.ring, { width, transform: [{ translateX }] }]} />
      {Array.from({ length: count }, (_, page) => (
        <View key={page} style={styles.dot} />
      ))}
    </View>
  );
}

const wayTo = (to: number, from: number) => ({ from, to, progress: new Animated.Value(0) });

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    height: 50,
    marginTop: 12,
    padding: 10,
  },
  number: { ...text.strong, marginTop: 12, lineHeight: 50, textAlign: 'center' },
  dot: { width: 8, height: 8, marginHorizontal: 10, borderRadius: 4, backgroundColor: color.text },
  ring: {
    position: 'absolute',
    left: 15,
    top: 16,
    height: ring,
    borderWidth: 2,
    borderRadius: ring / 2,
    borderColor: color.text,
  },
});
