import { createContext, use } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

/** Where the carousel around it stands, in pages. */
export const CarouselPosition = createContext<SharedValue<number> | null>(null);

/** A value one page before, on the page, and one page after. */
type Way = readonly [number, number, number];

type Props = ViewProps & {
  /** The number of the page that it belongs to. */
  page: number;
  opacity?: Way;
  scale?: Way;
  translateX?: Way;
  translateY?: Way;
};

const still: Way = [0, 0, 0];
const full: Way = [1, 1, 1];

/** Changes its look and its place while its page moves through the carousel. */
export function Along({
  page,
  opacity = full,
  scale = full,
  translateX = still,
  translateY = still,
  style,
  ...view
}: Props) {
  const position = use(CarouselPosition);
  const movement = useAnimatedStyle(() => {
    const now = position?.get() ?? page;
    const at = (way: Way) =>
      interpolate(now, [page - 1, page, page + 1], [...way], Extrapolation.CLAMP);
    return {
      opacity: at(opacity),
      transform: [
        { translateX: at(translateX) },
        { translateY: at(translateY) },
        { scale: at(scale) },
      ],
    };
  });
  return <Animated.View {...view} style={[style, movement]} />;
}
