import { color } from '@/components/theme';

/**
 * What stands behind a page: `bar` is for screens that draw the strip behind the status bar
 * themselves, `bg` are the colours of the frame from top to bottom.
 */
export const bgConfigs = {
  default: { bar: '#DAE9FF', bg: ['#DAE9FF', color.background] },
  bg: { bar: color.background, bg: [color.background] },
  bg1: { bar: color.white, bg: [color.white] },
} as const;

export type BgType = keyof typeof bgConfigs;
