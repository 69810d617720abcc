import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { BaseImage } from '@/components/Image/BaseImage';
import { color, radius, text } from '@/components/theme';

import type { SkuColourGroup } from './colourGroups';

type Props = { colour: SkuColourGroup; size: number; style?: StyleProp<ViewStyle> };

/** A colour by its picture, or else by its name. */
export function ColourPicture({ colour: { imgUrl, colorName }, size, style }: Props) {
  return (
    <View style={[styles.frame, { width: size, height: size }, style]}>
      {imgUrl ? (
        <BaseImage url={imgUrl} width={size} height={size} contentFit="cover" style={styles.fill} />
      ) : (
        <Text numberOfLines={1} style={text.note}>
          {colorName}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: radius.m,
  },
  fill: { width: '100%', height: '100%' },
});
