/** Points a second from which a movement is a flick. */
const flick = 300;

type Swipe = {
  /** The page on which it began. */
  from: number;
  /** How far the pages have come, in pages: more than 0 towards the next one. */
  way: number;
  /** How fast they moved in the end, in points a second. */
  speed: number;
};

/**
 * The page on which a swipe ends: the nearest after a slow one, the next one in its direction after a
 * flick, however short. A flick back on the way stays on the page.
 */
export function pageAfter({ from, way, speed }: Swipe): number {
  'worklet';
  if (Math.abs(speed) < flick) return from + Math.round(way);
  return way * speed > 0 ? from + Math.sign(way) : from;
}
