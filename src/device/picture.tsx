import { Image, type ImageProps } from 'expo-image';

export type PictureProps = Pick<ImageProps, 'alt' | 'blurRadius' | 'contentFit' | 'style'> & {
  /** An address, or a picture that ships with the app. */
  source: string | number | { uri: string };
  onLoad?: (event: { source: { width: number; height: number } }) => void;
};

/** Draws a picture and keeps its file on the phone. */
export function PictureView({ source, ...view }: PictureProps) {
  // A view that is used again for another record doesn't show the picture of the one before.
  const recyclingKey = typeof source === 'string' ? source : undefined;
  return <Image source={source} recyclingKey={recyclingKey} cachePolicy="disk" {...view} />;
}
