import type { Ref } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  Carousel as Pager,
  type CarouselPanGesture,
  type CarouselProps,
  type CarouselRef,
} from 'react-native-reanimated-carousel';

import type { GalleryEntry } from './galleryStore';

type Props = Omit<CarouselProps<GalleryEntry>, 'layout' | 'itemAnimation'> & {
  ref?: Ref<CarouselRef>;
};

/** A finger that moves up or down scrolls the page around the carousel. */
function leaveScrollingToPage(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
}

export function Carousel(props: Props) {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Pager onConfigurePanGesture={leaveScrollingToPage} {...props} />
    </GestureHandlerRootView>
  );
}
