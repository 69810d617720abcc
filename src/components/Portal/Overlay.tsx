import { useIsFocused } from 'expo-router';
import { useContextBridge } from 'its-fine';
import { useEffect, useEffectEvent, useId, useLayoutEffect, useRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { onBack } from '@/device/back';

import { sheetLayer } from './portal';

type Props = {
  children: ReactNode;
  /** What the phone's back key does while this overlay is the topmost one. */
  onRequestClose: () => void;
  /** What a screen reader calls it. */
  label?: string;
  /** On its way out it stays as it was drawn last, and takes no more touches. */
  isLeaving?: boolean;
};

/**
 * Draws its children above every screen for as long as it is mounted. It still belongs to its own
 * screen: while another route covers that, the overlay is hidden and keeps its state.
 */
export function Overlay({ children, onRequestClose, label, isLeaving = false }: Props) {
  const key = useId();
  const isFocused = useIsFocused();
  const ContextBridge = useContextBridge();
  const lastChildren = useRef(children);

  // Before an input of the overlay takes the focus: this is about the one below.
  useLayoutEffect(() => Keyboard.dismiss(), []);

  useLayoutEffect(() => {
    if (!isLeaving) lastChildren.current = children;
    sheetLayer.portal.updatePortal(
      key,
      <ContextBridge>
        <View
          aria-modal
          accessibilityViewIsModal
          role="dialog"
          aria-label={label}
          style={isFocused ? styles.shown : styles.hidden}
        >
          {lastChildren.current}
          {isLeaving && <View collapsable={false} style={StyleSheet.absoluteFill} />}
        </View>
      </ContextBridge>,
    );
  });
  useLayoutEffect(() => () => sheetLayer.portal.removePortal(key), [key]);

  const requestClose = useEffectEvent(() => onRequestClose());
  const isOpen = isFocused && !isLeaving;
  useEffect(() => {
    if (!isOpen) return;
    closers.set(key, requestClose);
    const ignoreBack = onBack(closeTopmost);
    return () => {
      closers.delete(key);
      ignoreBack();
    };
  }, [isOpen, key]);

  return null;
}

const closers = new Map<string, () => void>();

/** The one that was opened last, whichever was drawn again last. */
function closeTopmost() {
  const topmost = Object.keys(sheetLayer.store.getState()).findLast((key) => closers.has(key));
  if (topmost) closers.get(topmost)?.();
}

const styles = StyleSheet.create({
  shown: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  hidden: { display: 'none' },
});
