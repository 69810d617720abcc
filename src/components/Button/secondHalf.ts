import { useId } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { longSubmits } from '@/utils/useSubmit';

/** The last press, and whether it was one more on a button whose reply takes long. */
let last = { time: 0, x: 0, y: 0, button: '', isImpatient: false };

/**
 * Whether a press is the second half of a double tap whose first half met another button at this place: what
 * stands there now came with the reply, or was behind a sheet that has closed. Buttons are told apart by
 * their id and their label, since one that is drawn anew with another label keeps its id.
 *
 * Who taps on while a reply takes long doesn't stop at once either, when something else stands there at last.
 */
export function isSecondHalf(event: GestureResponderEvent | undefined, id: string, label: unknown) {
  // A press by a key has no place.
  const { pageX: x, pageY: y } = event?.nativeEvent ?? {};
  if (!x || !y) return false;
  // When the finger was there: a slow phone may come to it much later. Browsers tell it in another field.
  const time = event!.nativeEvent.timestamp ?? event!.timeStamp;
  const button = `${id} ${String(label)}`;
  const isOther = button !== last.button;
  // Two more impatient taps, which come every half second or so, are still meant for what was there.
  const isAtOnce = time - last.time < (last.isImpatient ? 1200 : 400);
  if (isOther && isAtOnce && Math.hypot(x - last.x, y - last.y) < 24) return true;
  // What it leads to may be drawn only a while after the reply.
  const isStillImpatient = last.isImpatient && isAtOnce;
  const isImpatient = !isOther && (isStillImpatient || longSubmits.getState() > 0);
  last = { time, x, y, button, isImpatient };
  return false;
}

/** What a press on a button does, if it is meant for it. */
export function useOwnPress(label: unknown, onPress?: (event: GestureResponderEvent) => unknown) {
  const id = useId();
  return (event: GestureResponderEvent) => {
    if (!isSecondHalf(event, id, label)) onPress?.(event);
  };
}
