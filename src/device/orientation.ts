import { lockAsync, OrientationLock } from 'expo-screen-orientation';

const lock = (to: OrientationLock) => lockAsync(to).catch(console.warn);

/**
 * Turns the screen on its side until the returned function is called. A wide page uses it as an effect,
 * `useEffect(holdLandscape, [])`, so that the screen turns back however the page is left.
 */
export function holdLandscape(): () => void {
  // The phone takes one lock after the other: the last one counts, whenever the first is answered.
  void lock(OrientationLock.LANDSCAPE_RIGHT);
  return () => void lock(OrientationLock.PORTRAIT_UP);
}
