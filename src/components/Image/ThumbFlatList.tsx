import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { pressedIf } from '@/components/Button/pressedIf';
import { color, radius } from '@/components/theme';

import { BaseImage } from './BaseImage';
import type { GalleryEntry } from './galleryStore';

/** A thumbnail with the space after it. */
const pitch = 58;

type Props = {
  data: readonly GalleryEntry[];
  activeIndex: number;
  onPress: (index: number) => void;
};

export function ThumbFlatList({ data, activeIndex, onPress }: Props) {
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<GalleryEntry>>(null);
  // A thumbnail that was tapped stays under the finger: only a swipe brings others into view.
  const current = useRef(activeIndex);

  useEffect(() => {
    const distance = Math.abs(activeIndex - current.current);
    if (distance === 0) return;
    current.current = activeIndex;
    list.current?.scrollToOffset({
      offset: getOffset(activeIndex, width),
      animated: distance <= 2,
    });
  }, [activeIndex, width]);

  const press = (index: number) => {
    if (index === current.current) return;
    current.current = index;
    onPress(index);
  };

  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={data}
      extraData={activeIndex}
      keyExtractor={({ id }, index) => String(id ?? index)}
      getItemLayout={(_, index) => ({ index, length: pitch, offset: pitch * index })}
      style={styles.strip}
      contentContainerStyle={styles.content}
      renderItem={({ item, index }) => (
        <Pressable
          role="button"
          aria-label={`第${index + 1}张`}
          {...pressedIf(index === activeIndex)}
          onPress={() => press(index)}
        >
          <BaseImage
            url={item.url}
            style={[styles.thumb, index === activeIndex && { borderColor: color.white }]}
          />
        </Pressable>
      )}
    />
  );
}

/** Where the strip stands: with that thumbnail in its middle, or at its beginning for the first few. */
function getOffset(index: number, width: number): number {
  const left = pitch * index;
  return left - 24 > width / 2 ? left + 24 - width / 2 : 0;
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', bottom: 40, left: 0, right: 0 },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 10 },
  thumb: {
    width: 48,
    height: 48,
    marginRight: 10,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: radius.m,
  },
});
