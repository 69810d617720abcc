import type { PressableProps } from 'react-native';

import { Pressable } from './Pressable';

/** For fingers only. Keys and screen readers pass it by and find what it holds one by one. */
export function TouchArea(area: PressableProps) {
  return <Pressable {...area} accessible={false} tabIndex={-1} />;
}
