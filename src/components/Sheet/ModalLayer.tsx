import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import {
  Animated,
  Dimensions,
  Easing,
  KeyboardAvoidingView,
  Platform,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/Button/Pressable';
import { Overlay } from '@/components/Portal/Overlay';

/** The size for which sheets and dialogs are measured. Turning the phone changes none of them. */
export const window = Dimensions.get('window');
export const maxHeight = 0.8 * window.height;

/** Closes a sheet or a dialog as its user would. Pickers call it `hide`. */
export type ModalHandle = { hideModal: () => void; hide: () => void };

export type ModalLayerProps = {
  ref?: Ref<ModalHandle>;
  visible: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose: (visible: false) => void;
  /** The user can't close the layer meanwhile: what they have confirmed is still on its way. */
  isBusy?: boolean;
  /** Milliseconds until the screen behind is dimmed. */
  dimTime?: number;
};

type Props = ModalLayerProps & {
  label?: string;
  /** How far from its place the content starts; without it, it fades in where it stands. */
  slideFrom?: { x?: number; y?: number };
  /** Laid over the style of the layer, which decides where the content stands. */
  style?: StyleProp<ViewStyle>;
  contentStyle: StyleProp<ViewStyle>;
  children: (close: () => void) => ReactNode;
};

/**
 * The dimmed screen with something above it, which all sheets and dialogs share. What it shows is made
 * afresh each time it opens.
 */
export function ModalLayer({ visible, ...props }: Props) {
  const [drawn, setDrawn] = useState<{ opening: number; visible: boolean } | null>(null);
  if (visible && !drawn?.visible) setDrawn({ opening: (drawn?.opening ?? 0) + 1, visible });
  if (!visible && drawn?.visible) setDrawn({ ...drawn, visible });
  if (!drawn) return null;
  return (
    <OpenLayer
      key={drawn.opening}
      {...props}
      isLeaving={!drawn.visible}
      onGone={() => setDrawn(null)}
    />
  );
}

type OpenProps = Omit<Props, 'visible'> & { isLeaving: boolean; onGone: () => void };

function OpenLayer({
  ref,
  isLeaving,
  onGone,
  onClose,
  isBusy = false,
  label,
  dimTime = 250,
  slideFrom,
  style,
  contentStyle,
  children,
}: OpenProps) {
  const [dim] = useState(() => new Animated.Value(0));
  const [place] = useState(() => new Animated.Value(0));

  const tellGone = useEffectEvent(onGone);
  useEffect(() => {
    const dimming = isLeaving ? run(dim, 0, 150) : run(dim, 0.5, dimTime, 80);
    const moving = isLeaving ? run(place, 0, 200) : run(place, 1, 300);
    dimming.start();
    moving.start(({ finished }) => {
      if (finished && isLeaving) tellGone();
    });
    return () => {
      dimming.stop();
      moving.stop();
    };
  }, [isLeaving, dim, place, dimTime]);

  const close = () => {
    if (isBusy) return;
    run(dim, 0, 100).start();
    setTimeout(() => onClose(false));
  };
  useImperativeHandle(ref, () => ({ hideModal: close, hide: close }));

  const [openedAt] = useState(() => Date.now());
  const closeFromBeside = () => {
    // Before that nobody has seen it: the tap was meant for what lies below.
    if (Date.now() - openedAt > 350) close();
  };

  const { bottom } = useSafeAreaInsets();
  const approach = (distance = 0) =>
    place.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const arrival = slideFrom
    ? { transform: [{ translateX: approach(slideFrom.x) }, { translateY: approach(slideFrom.y) }] }
    : { opacity: place };
  return (
    <Overlay label={label} isLeaving={isLeaving} onRequestClose={close}>
      <KeyboardAvoidingView
        behavior="padding"
        // An open keyboard covers the phone's own bar: a sheet above it needs no space for that bar.
        keyboardVerticalOffset={-bottom}
        style={[styles.layer, style]}
      >
        <Animated.View style={[styles.dim, { opacity: dim }]}>
          <Pressable aria-hidden tabIndex={-1} style={styles.dim} onPress={closeFromBeside} />
        </Animated.View>
        <Animated.View style={[contentStyle, arrival]}>{children(close)}</Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

function run(value: Animated.Value, toValue: number, duration: number, delay = 0) {
  return Animated.timing(value, {
    toValue,
    duration,
    delay,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: Platform.OS !== 'web',
  });
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
});
