import { useState } from 'react';
import { Animated, PanResponder, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStore } from 'zustand';

import { space } from '@/components/theme';
import { menuStore } from '@/store/menuStore';

import { IconGrid } from './IconGrid';
import { IconStrip } from './IconStrip';

/** The user's own choice of apps: a strip, which a pull downwards turns into a grid. */
export function IconList() {
  const isGrid = useStore(menuStore, (state) => state.isEdit);
  const [opacity] = useState(() => new Animated.Value(1));
  const [pull] = useState(() => createPull((isDown) => showGrid(isDown, opacity)));
  return (
    <View {...pull.panHandlers} style={[styles.list, sidewaysOnly]}>
      {/* Both stay: what a finger is on must not vanish before it is lifted. */}
      <Animated.View style={[{ opacity }, isGrid && styles.hidden]}>
        <IconStrip />
      </Animated.View>
      <View style={[styles.grid, !isGrid && styles.hidden]}>
        <IconGrid />
      </View>
    </View>
  );
}

/** Takes a finger over once it has moved more than 30 up or down. */
function createPull(onPull: (isDown: boolean) => void) {
  let way = 0;
  return PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_event, { dy }) => {
      way = dy;
      return Math.abs(dy) > 30;
    },
    onPanResponderGrant: () => onPull(way > 0),
  });
}

function showGrid(isEdit: boolean, opacity: Animated.Value) {
  if (isEdit === menuStore.getState().isEdit) return;
  const fade = Animated.timing(opacity, {
    toValue: isEdit ? 0 : 1,
    duration: isEdit ? 100 : 0,
    useNativeDriver: Platform.OS !== 'web',
  });
  fade.start(() => menuStore.setState({ isEdit }));
}

/** A browser scrolls here only to the side. Moves up and down are left to `createPull`. */
const sidewaysOnly = { touchAction: 'pan-x' } as ViewStyle;

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  grid: { flexShrink: 1, marginBottom: space.s },
  list: { flexShrink: 1, marginHorizontal: space.m },
});
