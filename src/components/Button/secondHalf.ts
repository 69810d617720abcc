import type { GestureResponderEvent } from 'react-native';

import { longSubmits } from '@/utils/useSubmit';

/**
 * The last press that counted. It was impatient if it was one more on a button whose reply takes long. `touched`
 * is when the finger was last there, whether that counted or not.
 */
let last = { time: 0, touched: 0, x: 0, y: 0, button: '', isImpatient: false };

/**
 * Whether a press is the second half of a double tap whose first half met another button at this place: what
 * stands there now came with the reply, or was behind a sheet that has closed. Buttons are told apart by
 * their id and their label, since one that is drawn anew with another label keeps its id.
 *
 * Whoever keeps tapping means the first button each time, and doesn't stop at once when a slow reply comes and
 * something else stands there.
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
  const isStillImpatient = last.isImpatient && time - last.time < 1200;
  const isAtOnce = time - last.touched < 400 || isStillImpatient;
  if (isOther && isAtOnce && Math.hypot(x - last.x, y - last.y) < 24) {
    last.touched = time;
    return true;
  }
  // People stay impatient for a while after the reply: what the button leads to may be drawn only then.
  const isImpatient = !isOther && (isStillImpatient || longSubmits.getState() > 0);
  last = { time, touched: time, x, y, button, isImpatient };
  return false;
}
