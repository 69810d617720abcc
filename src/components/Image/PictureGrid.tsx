import { useRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { radius, space } from '@/components/theme';

import { BaseImage } from './BaseImage';
import { SwiperModal, type SwiperModalHandle } from './SwiperModal';

type Props = {
  /** The addresses. Without any, nothing is drawn. */
  data?: readonly string[] | null;
  /** The side of a thumbnail, in points. */
  size?: number;
  /** Whether a tap beside the opened picture closes it. */
  maskClosable?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Square thumbnails that wrap into rows. A tap shows the picture on the whole screen. */
export function PictureGrid({ data, size = 56, maskClosable = true, style }: Props) {
  const gallery = useRef<SwiperModalHandle>(null);
  if (!data?.length) return null;
  const box = { width: size, height: size };
  return (
    <View style={[styles.grid, style]}>
      {data.map((url, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={`查看第${index + 1}张`}
          onPress={() => gallery.current?.open(index)}
        >
          <BaseImage url={url} {...box} style={[styles.picture, box]} />
        </Pressable>
      ))}
      <SwiperModal
        ref={gallery}
        data={data.map((url, id) => ({ url, id }))}
        maskClosable={maskClosable}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  picture: { borderRadius: radius.m },
});
