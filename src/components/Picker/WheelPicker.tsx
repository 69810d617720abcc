import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { Platform, ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { color, fontSize, space } from '@/components/theme';

export const rowHeight = 44;
/** Above and below the chosen row. */
export const spareHeight = 2 * rowHeight;

export type Wheel = {
  /** The entry in the middle at this moment: the wheel may still be turning. */
  getIndex: () => number;
};

type Props = {
  ref?: Ref<Wheel>;
  /** What a screen reader calls it. */
  name: string;
  labels: string[];
  selectedIndex: number;
  /** Called again and again while the wheel turns. */
  onTurning: () => void;
};

export function WheelPicker({ ref, name, labels, selectedIndex, onTurning }: Props) {
  const list = useRef<ScrollView>(null);
  const offset = useRef(0);

  const getIndex = () =>
    Math.max(0, Math.min(Math.round(offset.current / rowHeight), labels.length - 1));
  useImperativeHandle(ref, () => ({ getIndex }));

  useLayoutEffect(() => {
    if (Math.round(offset.current / rowHeight) === selectedIndex) return;
    offset.current = selectedIndex * rowHeight;
    list.current?.scrollTo({ y: offset.current, animated: false });
  }, [selectedIndex]);

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => {
        const next = getIndex() + (nativeEvent.actionName === 'increment' ? 1 : -1);
        list.current?.scrollTo({ y: next * rowHeight });
      }}
      aria-label={name}
      aria-valuetext={labels[selectedIndex]}
      style={styles.wheel}
    >
      <ScrollView
        ref={list}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          onTurning();
        }}
        style={snapList}
        contentContainerStyle={styles.rows}
      >
        {labels.map((label, index) => (
          <View key={index} style={[styles.row, snapRow]}>
            <Text numberOfLines={1} style={styles.label}>
              {label}
            </Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

// A browser knows no `snapToInterval`, and React Native's styles know nothing of the browser's way.
const snapList = Platform.OS === 'web' && ({ scrollSnapType: 'y mandatory' } as ViewStyle);
const snapRow = Platform.OS === 'web' && ({ scrollSnapAlign: 'center' } as ViewStyle);

const styles = StyleSheet.create({
  wheel: { flex: 1, height: rowHeight + 2 * spareHeight },
  rows: { paddingVertical: spareHeight },
  row: { height: rowHeight, justifyContent: 'center', paddingHorizontal: space.xs },
  label: { fontSize: fontSize.title, color: color.text, textAlign: 'center' },
});
