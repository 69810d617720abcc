import { useIsFocused } from 'expo-router';
import {
  memo,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { Dimensions, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Scope } from '@/device/scope';
import { useLater } from '@/utils/useLater';

import { Along, CarouselPosition } from './Along';
import { DragFrame } from './DragFrame';
import { pageAfter } from './swipe';

export type CarouselHandle = {
  /** Moves to a page. From far away it comes in from the side, without the pages between. */
  scrollTo: (index: number) => void;
};

export type CarouselProps<Item> = {
  ref?: Ref<CarouselHandle>;
  data: readonly Item[];
  /** A new function draws the pages again. The compiler keeps the same one if it uses only its arguments. */
  renderItem: (page: { item: Item; index: number }) => ReactNode;
  /** Draws what fills the whole carousel behind a page, and comes and goes with it. */
  renderGround?: (page: { item: Item; index: number }) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string;
  /**
   * The distance from one page to the next, if a page doesn't fill the whole carousel. The current page stands in
   * the middle, with parts of its neighbours beside it.
   */
  pageWidth?: number;
  defaultIndex?: number;
  /** The first page follows the last one. */
  loop?: boolean;
  autoplay?: boolean;
  /** Milliseconds between two turns. */
  autoplayInterval?: number;
  /** Milliseconds that a turn takes. */
  duration?: number;
  /** Called with the index of the page on which the carousel comes to rest: once for several quick swipes. */
  onSnapToItem?: (index: number) => void;
  /** Milliseconds without a finger until a run of swipes counts as ended. */
  restTime?: number;
  /** Gives the height, too: the pages fill it. */
  style?: StyleProp<ViewStyle>;
};

const keyOfPlace = (_: unknown, index: number) => String(index);

/**
 * Pages of any content that turn by a swipe, by themselves, or as their owner says. Only the current
 * one and its neighbours are drawn.
 */
export function Carousel<Item>({
  ref,
  data,
  renderItem,
  renderGround,
  keyExtractor = keyOfPlace,
  pageWidth,
  defaultIndex = 0,
  loop = false,
  autoplay = false,
  autoplayInterval = 3000,
  duration = 300,
  onSnapToItem,
  restTime = 0,
  style,
}: CarouselProps<Item>) {
  const count = data.length;
  const last = loop ? Infinity : count - 1;
  const first = loop ? -Infinity : 0;
  const indexOf = (page: number) => ((page % count) + count) % count;

  /** In pages, with fractions on the way from one to the next. */
  const position = useSharedValue(defaultIndex);
  /** The page that is shown, or that is on its way. */
  const target = useSharedValue(defaultIndex);
  const isTouched = useSharedValue(false);
  const [current, setCurrent] = useState(defaultIndex);
  const [width, setWidth] = useState(0);
  const [isDragged, setDragged] = useState(false);

  const later = useLater(true);
  const rest = (page: number) => {
    setDragged(false);
    later(() => onSnapToItem?.(indexOf(page)), restTime);
  };
  const grab = () => {
    setDragged(true);
    // The swipes go on: this cancels the pending call of `onSnapToItem`.
    later(() => {});
  };
  const turnTo = (page: number) => {
    'worklet';
    const next = Math.min(Math.max(page, first), last);
    target.set(next);
    position.set(
      withTiming(next, { duration, easing: Easing.out(Easing.cubic) }, (isFinished) => {
        if (isFinished) scheduleOnRN(rest, next);
      }),
    );
  };

  useAnimatedReaction(
    () => Math.round(position.get()),
    (page) => scheduleOnRN(setCurrent, page),
  );

  const start = useSharedValue(0);
  const pan = Gesture.Pan()
    .enabled(count > 1)
    .activeOffsetX([-10, 10])
    // A finger that moves up or down scrolls the page around the carousel.
    .failOffsetY([-10, 10])
    .onStart(({ translationX }) => {
      'worklet';
      cancelAnimation(position);
      isTouched.set(true);
      scheduleOnRN(grab);
      start.set(position.get() + translationX / width);
    })
    .onUpdate(({ translationX }) => {
      'worklet';
      const place = start.get() - translationX / width;
      const edge = Math.min(Math.max(place, first), last);
      // Beyond the first and the last page, the pages move only a third as far as the finger.
      position.set(edge + (place - edge) / 3);
    })
    .onEnd(({ translationX, velocityX }) => {
      'worklet';
      isTouched.set(false);
      turnTo(pageAfter({ from: target.get(), way: -translationX / width, speed: -velocityX }));
    });

  useImperativeHandle(ref, () => ({
    scrollTo: (index) => {
      const way = index - indexOf(target.get());
      const page = target.get() + way;
      if (Math.abs(way) > 1) position.set(page - Math.sign(way));
      turnTo(page);
    },
  }));

  const isFocused = useIsFocused();
  const isPlaying = autoplay && isFocused && count > 1;
  const strip = useRef<Animated.View>(null);
  const turnOn = useEffectEvent(() => {
    strip.current?.measureInWindow((_x, top, _width, height) => {
      // Nobody sees it once the screen around it is scrolled.
      const isSeen = top + height > 0 && top < Dimensions.get('window').height;
      if (isSeen && !isTouched.get()) turnTo(target.get() + 1);
    });
  });
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => turnOn(), autoplayInterval);
    return () => clearInterval(timer);
  }, [isPlaying, autoplayInterval]);

  const stayWithin = useEffectEvent(() => {
    // An empty list may be one that is still loading.
    if (count > 0 && target.get() > last) turnTo(last);
  });
  useEffect(() => stayWithin(), [last]);

  const movement = useAnimatedStyle(() => ({
    transform: [{ translateX: -position.get() * width }],
  }));
  // Before the width is known, there is only the first page, in its place.
  const around = width > 0 ? [current - 1, current, current + 1] : [current];
  const pages = around
    .filter((page) => count > 0 && page >= first && page <= last)
    .map((page) => {
      const index = indexOf(page);
      const lap = Math.floor(page / count);
      return { page, index, item: data[index], key: `${lap} ${keyExtractor(data[index], index)}` };
    });
  return (
    <GestureHandlerRootView style={style}>
      <CarouselPosition value={position}>
        <GestureDetector gesture={pan} touchAction="pan-y">
          <DragFrame isDragged={isDragged} style={styles.frame}>
            {renderGround &&
              pages.map(({ page, key, ...shown }) => (
                <Along
                  key={key}
                  page={page}
                  opacity={[0, 1, 0]}
                  aria-hidden={page !== current}
                  style={styles.ground}
                >
                  <Page renderItem={renderGround} {...shown} />
                </Along>
              ))}
            <Animated.View
              ref={strip}
              onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
              style={[styles.strip, pageWidth !== undefined && { width: pageWidth }, movement]}
            >
              {pages.map(({ page, key, ...shown }) => (
                <Scope
                  key={key}
                  isCovered={page !== current}
                  aria-hidden={page !== current}
                  style={[styles.page, { left: page * width }]}
                >
                  <Page renderItem={renderItem} {...shown} />
                </Scope>
              ))}
            </Animated.View>
          </DragFrame>
        </GestureDetector>
      </CarouselPosition>
    </GestureHandlerRootView>
  );
}

type PageProps<Item> = Pick<CarouselProps<Item>, 'renderItem'> & { item: Item; index: number };

function Content<Item>({ renderItem, item, index }: PageProps<Item>) {
  return renderItem({ item, index });
}

/** Stays as it is while others turn. */
const Page = memo(Content) as typeof Content;

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  strip: { flex: 1, width: '100%' },
  page: { position: 'absolute', top: 0, bottom: 0, width: '100%' },
});
