import type * as phone from './orientation';

/** Not every browser can turn the screen, and most do so only for a page that fills it. */
type Turnable = { lock?: (to: 'landscape') => Promise<void>; unlock?: () => void };

export const holdLandscape: typeof phone.holdLandscape = () => {
  const { orientation }: { orientation?: Turnable } = screen;
  // What is wide can be read upright too, by scrolling.
  orientation?.lock?.('landscape').catch(() => {});
  return () => orientation?.unlock?.();
};
