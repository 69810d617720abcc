import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, Platform } from 'react-native';

type Props = {
  visible: boolean;
  duration?: number;
  onEntered?: () => void;
  onExited?: () => void;
  children: ReactNode;
};

/** Fades its child in when it is first drawn, and out when `visible` ends. */
export function Fade({ visible, duration = 300, onEntered, onExited, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  const tellEnd = useEffectEvent(() => (visible ? onEntered : onExited)?.());
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start(({ finished }) => {
      if (finished) tellEnd();
    });
    return () => fade.stop();
  }, [visible, duration, opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
