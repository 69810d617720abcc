import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { withoutFrame } from '@/components/theme';

import type * as phone from './dropDown';

/** The panel gets the focus, and gives it back to the button that has opened it. */
export const DropDown: typeof phone.DropDown = ({ style, ...view }) => {
  const frame = useRef<View>(null);
  useLayoutEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    const opener = document.activeElement as HTMLElement;
    const setInert = (isInert: boolean) => {
      const parts = [...element.parentElement!.children] as HTMLElement[];
      parts.slice(parts.indexOf(element) + 1).forEach((part) => {
        part.inert = isInert;
      });
    };
    setInert(true);
    element.focus({ preventScroll: true });
    return () => {
      setInert(false);
      if (element.contains(document.activeElement)) opener.focus({ preventScroll: true });
    };
  }, []);
  return <View ref={frame} tabIndex={-1} {...view} style={[withoutFrame, style]} />;
};
