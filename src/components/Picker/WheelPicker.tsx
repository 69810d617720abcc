import { useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type GestureResponderEvent,
  type ViewStyle,
} from 'react-native';

import { TouchArea } from '@/components/Button/TouchArea';
import { color, fontSize, space } from '@/components/theme';
import { KeyView } from '@/device/keyView';

export const rowHeight = 44;
/** Above and below the chosen row. */
export const spareHeight = 2 * rowHeight;

/**
 * A wheel may hold all suppliers of a brand, so only `reach` rows on each side of its middle are drawn. While it
 * turns, that part moves on once every `step` rows.
 */
const reach = 60;
const step = 20;
const nearestStep = (index: number) => Math.round(index / step) * step;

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
  /** How wide the wheel is in proportion to the others. */
  share?: number;
  /** Called again and again while the wheel turns. */
  onTurning: () => void;
};

export function WheelPicker({ ref, name, labels, selectedIndex, share = 1, onTurning }: Props) {
  const frame = useRef<View>(null);
  const list = useRef<ScrollView>(null);
  const offset = useRef(0);

  const getIndex = () =>
    Math.max(0, Math.min(Math.round(offset.current / rowHeight), labels.length - 1));
  useImperativeHandle(ref, () => ({ getIndex }));

  const [drawn, setDrawn] = useState({ selectedIndex, middle: nearestStep(selectedIndex) });
  if (drawn.selectedIndex !== selectedIndex) {
    setDrawn({ selectedIndex, middle: nearestStep(selectedIndex) });
  }
  const first = Math.max(0, drawn.middle - reach);
  const rows = labels.slice(first, drawn.middle + reach);
  const missingBelow = labels.length - first - rows.length;

  useLayoutEffect(() => {
    if (offset.current === selectedIndex * rowHeight) return;
    offset.current = selectedIndex * rowHeight;
    list.current?.scrollTo({ y: offset.current, animated: false });
  }, [selectedIndex]);

  const turnBy = (steps: number, animated = false) => {
    const index = Math.max(0, Math.min(getIndex() + steps, labels.length - 1));
    if (!animated) offset.current = index * rowHeight;
    list.current?.scrollTo({ y: index * rowHeight, animated });
  };
  const chooseTapped = ({ nativeEvent: { pageY } }: GestureResponderEvent) => {
    frame.current?.measureInWindow((_x, top) => {
      turnBy(Math.floor((pageY - top - spareHeight) / rowHeight), true);
    });
  };

  return (
    <KeyView
      ref={frame}
      accessible
      accessibilityRole="adjustable"
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      keys={{
        ArrowUp: () => turnBy(-1),
        ArrowDown: () => turnBy(1),
        PageUp: () => turnBy(-5),
        PageDown: () => turnBy(5),
        Home: () => turnBy(-labels.length),
        End: () => turnBy(labels.length),
      }}
      aria-label={name}
      aria-valuenow={selectedIndex}
      aria-valuetext={labels[selectedIndex]}
      style={[styles.wheel, { flex: share }]}
    >
      <ScrollView
        ref={list}
        // Browsers let keys reach what scrolls; the wheel has keys of its own.
        tabIndex={-1}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          const middle = nearestStep(getIndex());
          if (middle !== drawn.middle) setDrawn({ selectedIndex, middle });
          onTurning();
        }}
        style={rows.length < labels.length ? snapLongList : snapList}
        contentContainerStyle={styles.rows}
      >
        <TouchArea onPress={chooseTapped}>
          <View style={{ height: first * rowHeight }} />
          {rows.map((label, place) => (
            <View key={first + place} style={[styles.row, snapRow]}>
              <Text numberOfLines={1} style={styles.label}>
                {label}
              </Text>
            </View>
          ))}
          <View style={{ height: missingBelow * rowHeight }} />
        </TouchArea>
      </ScrollView>
    </KeyView>
  );
}

// Browsers don't know `snapToInterval`. They have styles for the same, which React Native's types don't know.
const snapList = Platform.OS === 'web' && ({ scrollSnapType: 'y mandatory' } as ViewStyle);
// Only some rows of a long list are drawn. "mandatory" would pull the wheel back to them from far away.
const snapLongList = Platform.OS === 'web' && ({ scrollSnapType: 'y proximity' } as ViewStyle);
const snapRow = Platform.OS === 'web' && ({ scrollSnapAlign: 'center' } as ViewStyle);

const styles = StyleSheet.create({
  wheel: { height: rowHeight + 2 * spareHeight },
  rows: { paddingVertical: spareHeight },
  row: { height: rowHeight, justifyContent: 'center', paddingHorizontal: space.xs },
  label: { fontSize: fontSize.title, color: color.text, textAlign: 'center' },
});
