import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { RoundButton } from './RoundButton';

export type ListButtonsHandle = { scrolledTo: (offset: number) => void };

type Props = {
  ref: Ref<ListButtonsHandle>;
  onAdd?: () => void;
  onTop: () => void;
};

/**
 * Float above a list. They hide while it is scrolled down, since they may cover the buttons of its cards. The
 * list tells them by their handle, so that it isn't drawn again while it scrolls.
 */
export function ListButtons({ ref, onAdd, onTop }: Props) {
  const [isShown, setShown] = useState(true);
  const [isFarDown, setFarDown] = useState(false);
  const [opacity] = useState(() => new Animated.Value(1));
  const turn = (toShown: boolean) => {
    setShown(toShown);
    const toValue = toShown ? 1 : 0;
    const useNativeDriver = Platform.OS !== 'web';
    Animated.timing(opacity, { toValue, duration: 150, useNativeDriver }).start();
  };

  /**
   * The smallest offset since the buttons are shown, or the largest since they are hidden. Scrolling away
   * from there hides them, or shows them again.
   */
  const turningPoint = useRef(0);
  useImperativeHandle(ref, () => ({
    scrolledTo: (offset) => {
      setFarDown(offset > 400);
      const point = turningPoint.current;
      turningPoint.current = isShown ? Math.min(offset, point) : Math.max(offset, point);
      // A finger that rests trembles.
      if (Math.abs(offset - turningPoint.current) > 8) turn(!isShown);
    },
  }));

  // Hidden buttons still get the focus by the Tab key, and must be seen then.
  const show = () => turn(true);
  return (
    <Animated.View style={[styles.corner, !isShown && styles.hidden, { opacity }]}>
      {onAdd && (
        <RoundButton
          label="新增"
          icon="a-tongyonga0xinzeng"
          isPrimary
          bottom={30}
          onFocus={show}
          onPress={onAdd}
        />
      )}
      {isFarDown && (
        <RoundButton label="回到顶部" icon="zhiding" bottom={80} onFocus={show} onPress={onTop} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    // The buttons are drawn before the rows, which would cover them otherwise.
    zIndex: 1,
    width: 80,
    height: 140,
    pointerEvents: 'box-none',
  },
  hidden: { pointerEvents: 'none' },
});
