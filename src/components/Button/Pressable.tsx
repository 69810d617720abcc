import { useId, type Ref } from 'react';
// eslint-disable-next-line no-restricted-imports
import { Pressable as PhonePressable, type PressableProps, type View } from 'react-native';

import { goBack } from '@/utils/goBack';

import { isSecondHalf } from './secondHalf';

type Props = PressableProps & {
  ref?: Ref<View>;
  /** What a press does, for a button without an `aria-label`: drawn anew, the same one may do something else. */
  act?: unknown;
};

/** For all that can be pressed. It ignores a press that was meant for what stood at its place a moment ago. */
export function Pressable({ act, onPress, ...pressable }: Props) {
  const ownId = useId();
  // Each page has an arrow of its own: to someone who goes back several pages, they are one button.
  const id = onPress === goBack ? 'back' : ownId;
  return (
    <PhonePressable
      {...pressable}
      onPress={
        onPress &&
        ((event) => {
          if (!isSecondHalf(event, id, act ?? pressable['aria-label'])) onPress(event);
        })
      }
    />
  );
}
