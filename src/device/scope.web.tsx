import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import type * as phone from './scope';

/** A layer gets the focus when it comes to the top, and gets it back where it was when it was covered. */
export const Scope: typeof phone.Scope = ({ isCovered, ...view }) => {
  const frame = useRef<View>(null);
  const lastFocus = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    element.inert = isCovered;
    if (isCovered) return;
    const hasFocus = () => element.contains(document.activeElement);
    // Without a tab index it can't have the focus: to ask would cost every start a layout of the page.
    const next = lastFocus.current ?? (element.hasAttribute('tabindex') ? element : null);
    if (!hasFocus()) next?.focus({ preventScroll: true });
    return () => {
      lastFocus.current = hasFocus() ? (document.activeElement as HTMLElement) : null;
    };
  }, [isCovered]);
  return <View ref={frame} {...view} />;
};
