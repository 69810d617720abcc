import { StyleSheet, View } from 'react-native';

import { BaseImage } from '@/components/Image/BaseImage';
import { color, radius } from '@/components/theme';
import { asList } from '@/utils/asList';

const edge = 84;

/** One picture large, up to four in two columns, up to nine in three. The first row is the lowest. */
export function DifferentPictureMode({ imgList }: { imgList?: string[] | null }) {
  const pictures = asList(imgList).slice(0, 9);
  if (pictures.length <= 1) {
    return (
      <View style={styles.box}>
        <BaseImage
          url={pictures[0]}
          width={edge}
          height={edge}
          contentFit="cover"
          style={styles.whole}
        />
      </View>
    );
  }
  const size = pictures.length <= 4 ? 32 : 21;
  return (
    <View style={[styles.box, styles.tiles]}>
      {pictures.map((url, index) => (
        <BaseImage
          key={index}
          url={url}
          width={size}
          height={size}
          contentFit="cover"
          style={[styles.tile, { width: size, height: size }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: edge,
    height: edge,
    overflow: 'hidden',
    borderRadius: radius.s,
    backgroundColor: color.background,
  },
  whole: { width: edge, height: edge },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    justifyContent: 'center',
    alignContent: 'center',
    padding: 4,
  },
  tile: { margin: 2, borderRadius: radius.s },
});
