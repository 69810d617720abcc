import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import {
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

/** Android's bar of buttons is at least this high. The bar for gestures is lower, and lets taps through. */
const leastHeight = 36;

/** Ends the app above Android's bar of buttons, which would lie on the foot of its pages and take their taps. */
export function AboveButtons({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const frame = useSafeAreaFrame();
  if (Platform.OS !== 'android') return children;
  const bar = insets.bottom < leastHeight ? 0 : insets.bottom;
  // The provider measures anew, so that the pages in it keep no more room free for that bar. Until it has, they are
  // told what it is going to find, or they would jump at the start.
  const metrics = {
    frame: { ...frame, height: frame.height - bar },
    insets: { ...insets, bottom: insets.bottom - bar },
  };
  return (
    <SafeAreaProvider initialMetrics={metrics} style={{ marginBottom: bar }}>
      {children}
    </SafeAreaProvider>
  );
}
