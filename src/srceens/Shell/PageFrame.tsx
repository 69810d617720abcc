import { useIsFocused } from 'expo-router';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Boundary } from '@/components/Empty/Boundary';
import { BrokenPage } from '@/components/Layout/BrokenPage';
import { PageScope } from '@/device/page';

/** For so many milliseconds a new page takes no taps: they may be meant for the page below. */
const deafTime = 300;

let hasOpened = false;

/** Stands around every page. One that can't be drawn says so, and leads back. */
export function PageFrame({ children }: { children: ReactNode }) {
  // The first one opens without a tap.
  const [isDeaf, setDeaf] = useState(hasOpened);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    hasOpened = true;
    const timer = setTimeout(() => setDeaf(false), deafTime);
    return () => {
      clearTimeout(timer);
      // The page may come back by a tap that was meant for the page above it.
      setDeaf(true);
    };
  }, [isFocused]);
  return (
    <PageScope
      isShown={isFocused}
      testID={isDeaf ? 'deaf' : undefined}
      style={[styles.page, isDeaf && styles.deaf]}
    >
      <Boundary frame={(message) => <BrokenPage>{message}</BrokenPage>}>{children}</Boundary>
    </PageScope>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  deaf: { pointerEvents: 'none' },
});
