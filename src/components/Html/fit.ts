import type { Length } from './types';

type Size = { width: number; height: number };
type Wanted = {
  /** The picture's own size, once it is known. */
  natural?: Size;
  width?: Length;
  height?: Length;
  maxWidth: number;
  maxHeight?: number;
};

/**
 * The box of a picture: as large as it is or as its writer wants it, in its own proportions and no
 * larger than there is room. Nothing as long as those aren't known.
 */
export function fit({ natural, width, height, maxWidth, maxHeight = Infinity }: Wanted) {
  const wantedWidth = width && (width.isPercentage ? (maxWidth * width.value) / 100 : width.value);
  const wantedHeight = height && !height.isPercentage ? height.value : undefined;
  const ratio = natural
    ? natural.width / natural.height
    : wantedWidth && wantedHeight && wantedWidth / wantedHeight;
  if (!ratio) return undefined;
  const whole = wantedWidth ?? (wantedHeight ? wantedHeight * ratio : natural?.width) ?? maxWidth;
  const fitted = Math.min(whole, maxWidth, maxHeight * ratio);
  return { width: fitted, height: fitted / ratio };
}
