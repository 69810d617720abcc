import { StyleSheet, View } from 'react-native';

import { PictureView, type PictureProps } from '@/device/picture';

import { getSource, type Picture } from './source';

export type BaseImageProps = Omit<PictureProps, 'source'> & {
  url?: Picture | null;
  /** Wins over `url`. */
  uri?: Picture | null;
  /** Drawn as it is, whatever else is given. */
  source?: Picture | null;
  /** The size in which the object storage sends the picture. The box has its size from `style`. */
  width?: number;
  height?: number;
  mode?: string;
  useOriginImage?: boolean;
  /** Fills what the picture leaves free of `width` and `height` with a blurred copy of it. */
  enableImageBackground?: boolean;
  imageBackground?: Partial<PictureProps>;
};

/** A picture of the platform. Documents and missing pictures have a picture that stands for them. */
export function BaseImage({
  url,
  uri,
  source,
  width,
  height,
  mode,
  useOriginImage,
  contentFit = 'contain',
  enableImageBackground = false,
  imageBackground,
  ...image
}: BaseImageProps) {
  const picture = getSource({ source, uri, url, width, height, mode, useOriginImage });
  const front = <PictureView source={picture} {...image} contentFit={contentFit} />;
  if (!enableImageBackground) return front;
  return (
    <View style={[styles.box, { width, height }]}>
      <PictureView
        source={picture}
        contentFit="cover"
        blurRadius={80}
        style={styles.ground}
        {...imageBackground}
      />
      {front}
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser's blur fades out towards the edges: they lie outside the box.
  ground: { position: 'absolute', top: '-20%', bottom: '-20%', left: '-20%', right: '-20%' },
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
