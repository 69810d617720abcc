import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  fitContainer,
  Gallery,
  type GalleryRefType,
  type TapGestureEvent,
} from 'react-native-zoom-toolkit';
import { useStore } from 'zustand';

import { BaseImage } from './BaseImage';
import { galleryStore, type GalleryEntry } from './galleryStore';
import { ThumbFlatList } from './ThumbFlatList';

const renderPage = ({ url }: GalleryEntry) => <Page url={url} />;
const getKey = ({ id }: GalleryEntry, index: number) => String(id ?? index);

/** The pictures of the open gallery, one to a page, over the strip that shows them all. */
export function GalleryPages({ onPressBeside }: { onPressBeside?: () => void }) {
  const { data, initialIndex } = useStore(galleryStore);
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  const pager = useRef<GalleryRefType>(null);

  const frame = useRef<View>(null);

  const press = ({ absoluteX, absoluteY }: TapGestureEvent) => {
    const { childSize, translateX, translateY, scale } = pager.current!.getState();
    // A wide window has the gallery in its middle.
    frame.current?.measureInWindow((left, top, width, height) => {
      const x = Math.abs(absoluteX - left - width / 2 - translateX);
      const y = Math.abs(absoluteY - top - height / 2 - translateY);
      const isBeside = x > (childSize.width * scale) / 2 || y > (childSize.height * scale) / 2;
      if (isBeside) onPressBeside?.();
    });
  };

  if (data.length === 0) return null;
  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <View ref={frame} style={StyleSheet.absoluteFill} />
      <Gallery
        ref={pager}
        data={data as GalleryEntry[]}
        renderItem={renderPage}
        keyExtractor={getKey}
        initialIndex={initialIndex}
        tapOnEdgeToItem={false}
        onTap={press}
        onIndexChange={setActiveIndex}
      />
      <ThumbFlatList
        data={data}
        activeIndex={activeIndex}
        onPress={(index) => pager.current?.setIndex(index)}
      />
    </GestureHandlerRootView>
  );
}

/** As large as the whole picture can be on the screen, so that a zoomed one can be moved to its edges. */
function Page({ url }: Pick<GalleryEntry, 'url'>) {
  const window = useWindowDimensions();
  const [ratio, setRatio] = useState(window.width / window.height);
  return (
    <BaseImage
      url={url}
      useOriginImage
      style={fitContainer(ratio, window)}
      onLoad={({ source: { width, height } }) => {
        // A drawing need not have a size of its own.
        if (width && height) setRatio(width / height);
      }}
    />
  );
}
