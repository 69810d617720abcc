import { BaseImage } from '@/components/Image/BaseImage';
import { radius } from '@/components/theme';

type Props = { url: string | null | undefined; size: number };

/** A sample as a square with round corners. */
export function GarmentPicture({ url, size }: Props) {
  const box = { width: size, height: size };
  return (
    <BaseImage url={url} {...box} contentFit="cover" style={{ ...box, borderRadius: radius.m }} />
  );
}
