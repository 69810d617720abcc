import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PreviewBaseImage } from '@/components/Image/PreviewBaseImage';
import { color, radius, space } from '@/components/theme';

import { fit } from './fit';
import type { Media } from './types';

type Props = Omit<Media, 'type'> & { maxWidth: number; maxHeight?: number };

/** The sizes of pictures that were loaded before: drawn again in a list, they get their place at once. */
const knownSizes = new Map<string, { width: number; height: number }>();

/** A tap shows it on the whole screen. */
export function HtmlPicture({ src, alt, width, height, maxWidth, maxHeight }: Props) {
  const [natural, setNatural] = useState(knownSizes.get(src));
  const size = fit({ natural, width, height, maxWidth, maxHeight });
  return (
    <View style={styles.row}>
      <PreviewBaseImage
        url={src}
        alt={alt}
        useOriginImage
        style={[styles.picture, size ?? { width: Math.min(maxWidth, 160), height: 120 }]}
        onLoad={({ source }) => {
          knownSizes.set(src, source);
          setNatural(source);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', marginVertical: space.xs },
  picture: { borderRadius: radius.s, backgroundColor: color.background },
});
