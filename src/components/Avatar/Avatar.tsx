import { BaseImage } from '@/components/Image/BaseImage';
import { color } from '@/components/theme';

/** Somebody's round picture, or the one that stands for everybody without. */
export function Avatar({ url, size }: { url?: string | null; size: number }) {
  return (
    <BaseImage
      url={url || require('../../../assets/avatar.png')}
      width={size}
      height={size}
      contentFit="cover"
      style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color.border }}
    />
  );
}
