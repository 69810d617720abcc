import { createContext, use, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, type ViewProps } from 'react-native';

import type { Edge } from './columns';

type TableScrollProps = {
  /** Of all columns together. Where there is more room, the table fills it. */
  width: number;
  /** Stays on top while the rows scroll. */
  header: ReactNode;
  children?: ReactNode;
};

/** How far the cells of an edge have to move to stay there. */
const ShiftContext = createContext<Record<Edge, Animated.WithAnimatedValue<number>>>({
  left: 0,
  right: 0,
});

/** Scrolls sideways as a whole; the rows scroll up and down where the height of the table is limited. */
export function TableScroll({ width, header, children }: TableScrollProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(width);
  const shifts = { left: offset, right: Animated.subtract(offset, Math.max(0, width - shown)) };
  return (
    <ShiftContext value={shifts}>
      <Animated.ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: true,
        })}
        onLayout={({ nativeEvent }) => setShown(nativeEvent.layout.width)}
        contentContainerStyle={styles.content}
      >
        <ScrollView
          nestedScrollEnabled
          alwaysBounceVertical={false}
          showsVerticalScrollIndicator={false}
          stickyHeaderIndices={[0]}
          style={{ width, flexShrink: 0 }}
        >
          {header}
          {children}
        </ScrollView>
      </Animated.ScrollView>
    </ShiftContext>
  );
}

/** Keeps its cells at an edge of the table, above those that scroll by. */
export function Pinned({ edge, style, ...view }: ViewProps & { edge: Edge }) {
  const translateX = use(ShiftContext)[edge];
  return (
    <Animated.View {...view} style={[style, styles.pinned, { transform: [{ translateX }] }]} />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  pinned: { zIndex: 1 },
});
