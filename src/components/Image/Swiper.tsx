import { Suspense, useRef, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { color, fontSize } from '@/components/theme';

import { BaseImage } from './BaseImage';
import type { CarouselProps } from './Carousel';
import type { GalleryEntry } from './galleryStore';
import { Carousel } from './late';
import { SwiperModal, type SwiperModalHandle } from './SwiperModal';

type Props = Omit<CarouselProps<GalleryEntry>, 'data' | 'renderItem'> & {
  data?: GalleryEntry[];
  /** Both are the width of the window unless given. */
  width?: number;
  height?: number;
  /** The number in the badge until the carousel first moves. */
  initialIndex?: number;
  /** "image" blurs the ground behind the pictures more than any other. */
  blurType?: string;
  blurRadius?: number;
  enableImageBackground?: boolean;
  showIndex?: boolean;
  /** Whether a tap shows the picture on the whole screen. */
  enableModalView?: boolean;
  /** Whether a tap beside the picture closes that again. */
  maskClosable?: boolean;
  onItemPress?: (index: number) => void;
};

/** Pictures that change by a swipe or by themselves. Other properties go to the carousel. */
export function Swiper({
  data = [],
  width: givenWidth,
  height: givenHeight,
  initialIndex = 1,
  blurType,
  blurRadius,
  enableImageBackground = true,
  showIndex = true,
  enableModalView = false,
  maskClosable,
  onItemPress,
  onSnapToItem,
  style,
  ...carousel
}: Props) {
  const [shown, setShown] = useState(initialIndex);
  const gallery = useRef<SwiperModalHandle>(null);
  const window = useWindowDimensions();
  const width = givenWidth ?? window.width;
  const box = { width, height: givenHeight ?? window.width };

  const press = (index: number) => {
    gallery.current?.open(index);
    onItemPress?.(index);
  };
  const renderItem = ({ item, index }: { item: GalleryEntry; index: number }) => (
    <Pressable role="button" aria-label={`第${index + 1}张`} onPress={() => press(index)}>
      <BaseImage
        url={item.url}
        useOriginImage
        {...box}
        style={box}
        enableImageBackground={enableImageBackground}
        imageBackground={{ blurRadius: blurRadius ?? (blurType === 'image' ? 80 : 20) }}
      />
    </Pressable>
  );

  if (data.length === 0) return <BaseImage style={box} />;
  return (
    <View style={box}>
      <Suspense fallback={renderItem({ item: data[0], index: 0 })}>
        <Carousel
          duration={500}
          {...carousel}
          data={data}
          renderItem={renderItem}
          style={[box, style]}
          onSnapToItem={(index) => {
            setShown(index + 1);
            onSnapToItem?.(index);
          }}
        />
      </Suspense>
      {showIndex && (
        <View style={styles.badge}>
          <Text style={styles.count}>{`${shown}/${data.length}`}</Text>
        </View>
      )}
      {enableModalView && <SwiperModal ref={gallery} data={data} maskClosable={maskClosable} />}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    minWidth: 46,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(19, 21, 35, 0.65)',
    pointerEvents: 'none',
  },
  count: { fontSize: fontSize.body, color: color.white },
});
