import { useId } from 'react';
import type { GestureResponderEvent } from 'react-native';

let last = { time: 0, x: 0, y: 0, button: '' };

/**
 * Whether a press is the second half of a double tap whose first half met another button at this place: what
 * stands there now came with the reply, or was behind a sheet that has closed. Buttons are told apart by
 * their id and their label, since one that is drawn anew with another label keeps its id.
 */
export function isSecondHalf(event: GestureResponderEvent | undefined, id: string, label: unknown) {
  // A press by a key has no place.
  const { pageX: x, pageY: y } = event?.nativeEvent ?? {};
  if (!x || !y) return false;
  // When the finger was there: a slow phone may come to it much later. Browsers tell it in another field.
  const time = event!.nativeEvent.timestamp ?? event!.timeStamp;
  const press = { time, x, y, button: `${id} ${String(label)}` };
  const isAtOnce = press.time - last.time < 400 && Math.hypot(x - last.x, y - last.y) < 24;
  if (isAtOnce && press.button !== last.button) return true;
  last = press;
  return false;
}

/** What a press on a button does, if it is meant for it. */
export function useOwnPress(label: unknown, onPress?: (event: GestureResponderEvent) => unknown) {
  const id = useId();
  return (event: GestureResponderEvent) => {
    if (!isSecondHalf(event, id, label)) onPress?.(event);
  };
}
