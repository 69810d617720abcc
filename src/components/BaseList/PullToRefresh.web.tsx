import { clamp } from 'es-toolkit';
import { useRef, useState, type ComponentRef } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type RefreshControlProps,
} from 'react-native';

import { color } from '@/components/theme';

/** How far the finger has to go. */
const distance = 70;

/** React Native's `RefreshControl` does nothing in a browser. The scroll view passes itself to this as `children`. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  tintColor,
  style,
  children,
}: RefreshControlProps) {
  const frame = useRef<ComponentRef<typeof View>>(null);
  const start = useRef<number | null>(null);
  const [pulled, setPulled] = useState(0);

  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const [{ pageY }] = nativeEvent.touches;
    const scroller = (frame.current as unknown as HTMLElement).lastElementChild;
    const isAtTop = !refreshing && scroller?.scrollTop === 0;
    if (!isAtTop || start.current === null) start.current = isAtTop ? pageY : null;
    setPulled(start.current === null ? 0 : clamp(pageY - start.current, 0, distance));
  };
  const letGo = () => {
    start.current = null;
    setPulled(0);
  };

  const way = refreshing ? distance : pulled;
  return (
    <View
      ref={frame}
      onTouchMove={move}
      onTouchCancel={letGo}
      onTouchEnd={() => {
        if (pulled === distance) onRefresh?.();
        letGo();
      }}
      style={[style, styles.frame]}
    >
      {way > 0 && (
        <View style={[styles.indicator, { opacity: way / distance, top: way - 40 }]}>
          <ActivityIndicator color={tintColor} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  indicator: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 18,
    backgroundColor: color.white,
    boxShadow: '0 1px 4px rgba(19, 21, 35, 0.2)',
  },
});
