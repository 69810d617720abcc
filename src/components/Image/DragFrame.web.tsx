import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type * as phone from './DragFrame';

/** A mouse that lets go of what it has dragged sends a click, which nobody meant. */
export const DragFrame: typeof phone.DragFrame = ({ isDragged, ...view }) => {
  const frame = useRef<View>(null);
  useEffect(() => {
    if (!isDragged) return;
    const element = frame.current as unknown as HTMLElement;
    const swallow = (event: Event) => event.stopPropagation();
    element.addEventListener('click', swallow, true);
    return () => element.removeEventListener('click', swallow, true);
  }, [isDragged]);
  return <View ref={frame} {...view} />;
};
