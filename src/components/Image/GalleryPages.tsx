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

const getKey = ({ id }: GalleryEntry, index: number) => String(id ?? index);

/** The pictures of the open gallery, one to a page, over the strip that shows them all. */
export function GalleryPages({ onPressBeside }: { onPressBeside?: () => void }) {
  const { data, initialIndex } = useStore(galleryStore);
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  const pager = useRef<GalleryRefType>(null);

  const frame = useRef<View>(null);
  // On a phone with a bar of buttons, the gallery is lower than the window.
  const [room, setRoom] = useState<Room>(useWindowDimensions());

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
      <View
        ref={frame}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
        style={StyleSheet.absoluteFill}
      />
      <Gallery
        ref={pager}
        data={data as GalleryEntry[]}
        renderItem={({ url }) => <Page url={url} room={room} />}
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

type Room = { width: number; height: number };

/** As large as the whole picture can be in the gallery, so that a zoomed one can be moved to its edges. */
function Page({ url, room }: Pick<GalleryEntry, 'url'> & { room: Room }) {
  const [ratio, setRatio] = useState(room.width / room.height);
  return (
    <BaseImage
      url={url}
      useOriginImage
      style={fitContainer(ratio, room)}
      onLoad={({ source: { width, height } }) => {
        // A drawing need not have a size of its own.
        if (width && height) setRatio(width / height);
      }}
    />
  );
}
