import { FiberProvider } from 'its-fine';
import { useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StoreApi } from 'zustand/vanilla';
import { useStore } from 'zustand';

import { PortalRef, sheetLayer, toastLayer, type Placed } from './portal';

/** Draws the screens, and above them whatever asks for a place there. */
export function PortalConfigProvider({ children }: { children: ReactNode }) {
  // Before the first screen's own effects, which may ask for a toast.
  useLayoutEffect(() => {
    PortalRef.current = toastLayer.portal;
    return () => {
      PortalRef.current = null;
    };
  }, []);
  return (
    <View style={styles.fill}>
      <FiberProvider>{children}</FiberProvider>
      <Layer store={sheetLayer.store} />
      <Layer store={toastLayer.store} />
    </View>
  );
}

function Layer({ store }: { store: StoreApi<Placed> }) {
  const placed = useStore(store);
  return Object.entries(placed).map(([key, element]) => (
    <View key={key} style={styles.layer}>
      {element}
    </View>
  ));
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
