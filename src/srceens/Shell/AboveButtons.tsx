import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Android's bar of buttons is at least this high. The bar for gestures is lower, and lets taps through. */
const leastHeight = 36;

/** Ends the app above Android's bar of buttons, which would lie on the foot of its pages and take their taps. */
export function AboveButtons({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  if (Platform.OS !== 'android') return children;
  // It measures anew, so that the pages in it keep no more room free for that bar.
  return (
    <SafeAreaProvider style={{ marginBottom: bottom < leastHeight ? 0 : bottom }}>
      {children}
    </SafeAreaProvider>
  );
}
