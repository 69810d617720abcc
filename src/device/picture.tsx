import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';

import { askLater } from './lost';

export type PictureProps = Pick<ImageProps, 'alt' | 'blurRadius' | 'contentFit' | 'style'> & {
  /** An address, or a picture that ships with the app. */
  source: string | number | { uri: string };
  onLoad?: (event: { source: { width: number; height: number } }) => void;
};

/** Draws a picture and keeps its file on the phone. */
export function PictureView({ source, ...view }: PictureProps) {
  // A view that is used again for another record doesn't show the picture of the one before.
  const recyclingKey = typeof source === 'string' ? source : undefined;
  const [losses, setLosses] = useState(0);
  return (
    <Image
      // Another view asks again for a picture that was lost.
      key={losses}
      source={source}
      recyclingKey={recyclingKey}
      cachePolicy="disk"
      onError={() => askLater(() => setLosses(losses + 1), losses)}
      {...view}
    />
  );
}
