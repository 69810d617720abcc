import { FiberProvider } from 'its-fine';
import { useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { Boundary } from '@/components/Empty/Boundary';
import { withoutFrame } from '@/components/theme';
import { SubmitSign } from '@/components/Toast/SubmitSign';
import { Scope } from '@/device/scope';

import { PortalRef, sheetLayer, toastLayer, topmostOf } from './portal';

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
      <Sheets>
        <FiberProvider>{children}</FiberProvider>
      </Sheets>
      <Toasts />
      <SubmitSign />
    </View>
  );
}

/** Only what is on top can be reached by keys and screen readers. */
function Sheets({ children }: { children: ReactNode }) {
  const sheets = useStore(sheetLayer.store);
  const topmost = topmostOf(sheets);
  return (
    <>
      <Scope isCovered={topmost !== undefined} style={styles.fill}>
        {children}
      </Scope>
      {Object.entries(sheets).map(([key, { element, label, state }]) => (
        <View key={key} style={state === 'hidden' ? styles.hidden : styles.layer}>
          <Scope
            isCovered={key !== topmost}
            role="dialog"
            aria-modal
            accessibilityViewIsModal
            aria-label={label}
            tabIndex={-1}
            style={[styles.layer, withoutFrame]}
          >
            {element}
          </Scope>
          {/* A second tap on what has just been closed must not reach the screen below. */}
          {state === 'leaving' && (
            <View testID="leaving" collapsable={false} style={StyleSheet.absoluteFill} />
          )}
        </View>
      ))}
    </>
  );
}

function Toasts() {
  const placed = useStore(toastLayer.store);
  return Object.entries(placed).map(([key, element]) => (
    <View key={key} style={styles.layer}>
      <Boundary frame={() => null}>{element}</Boundary>
    </View>
  ));
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  hidden: { display: 'none' },
});
