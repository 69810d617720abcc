import { StyleSheet, Text, View } from 'react-native';

import { BaseImage } from '@/components/Image/BaseImage';
import { color, radius, text } from '@/components/theme';

type Props = {
  url: string | null | undefined;
  size: number;
  /** What kind of sample it is. It stands across the foot of the picture. */
  type?: string | null;
};

export function GarmentPicture({ url, size, type }: Props) {
  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      <BaseImage url={url} width={size} height={size} contentFit="cover" style={styles.picture} />
      {Boolean(type) && (
        <View style={styles.band}>
          <Text numberOfLines={1} style={styles.type}>
            {type}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: radius.m },
  picture: { width: '100%', height: '100%' },
  band: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 20,
    alignItems: 'center',
    backgroundColor: 'rgba(19, 21, 35, 0.65)',
  },
  type: { ...text.note, color: color.white },
});
