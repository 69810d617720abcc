import { useIsFocused } from 'expo-router';
import { useContextBridge } from 'its-fine';
import { useEffect, useEffectEvent, useId, useLayoutEffect, useRef, type ReactNode } from 'react';
import { Keyboard, Platform, VirtualizedList } from 'react-native';

import { Boundary } from '@/components/Empty/Boundary';
import { BrokenPage } from '@/components/Layout/BrokenPage';
import { onBack } from '@/device/back';
import { AbovePage } from '@/device/page';

import { sheetLayer, topmostOf } from './portal';

/** Tells a list that it stands in a row of another one, which then does the scrolling. */
const OuterList = VirtualizedList.contextType!;

type Props = {
  children: ReactNode;
  /** What "back" does while this overlay is the topmost one. */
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

  // Closes the keyboard of an input below, before one of the overlay takes the focus. In a browser it goes with
  // the focus, which is given back in the end.
  useLayoutEffect(() => {
    if (Platform.OS !== 'web') Keyboard.dismiss();
  }, []);

  useLayoutEffect(() => {
    if (!isLeaving) lastChildren.current = children;
    const shown = isLeaving ? 'leaving' : 'open';
    sheetLayer.portal.updatePortal(key, {
      element: (
        <ContextBridge>
          <OuterList value={null}>
            <AbovePage>
              <Boundary
                frame={(message) => <BrokenPage onBack={onRequestClose}>{message}</BrokenPage>}
              >
                {lastChildren.current}
              </Boundary>
            </AbovePage>
          </OuterList>
        </ContextBridge>
      ),
      label,
      state: isFocused ? shown : 'hidden',
    });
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

function closeTopmost() {
  const topmost = topmostOf(sheetLayer.store.getState());
  if (topmost) closers.get(topmost)?.();
}
