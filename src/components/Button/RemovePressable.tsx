import type { ComponentProps } from 'react';

import { useOwnPress } from './secondHalf';
import { SmallPressable } from './SmallPressable';

type Props = Omit<ComponentProps<typeof SmallPressable>, 'role' | 'aria-label' | 'onPress'> & {
  label: string;
  onPress: () => unknown;
};

/** Around the glyph that removes one of several. A double tap leaves alone the one that moves up. */
export function RemovePressable({ label, onPress, ...pressable }: Props) {
  const press = useOwnPress(label, () => onPress());
  return <SmallPressable {...pressable} role="button" aria-label={label} onPress={press} />;
}
