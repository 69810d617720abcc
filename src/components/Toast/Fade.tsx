import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, Platform } from 'react-native';

type Props = {
  visible: boolean;
  onEntered?: () => void;
  onExited?: () => void;
  children: ReactNode;
};

/** Fades its child in when it is first drawn, and out when `visible` ends. */
export function Fade({ visible, onEntered, onExited, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  const tellEnd = useEffectEvent(() => (visible ? onEntered : onExited)?.());
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start(({ finished }) => {
      if (finished) tellEnd();
    });
    return () => fade.stop();
  }, [visible, opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
