import { useEffect, useState } from 'react';
import {
  Animated,
  Keyboard,
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewProps,
} from 'react-native';

import { keyboardHides, keyboardShows } from '@/components/Form/useKeyboardScrollView';

import { liftFor } from './lift';
import { emitter, EMIT_INPUT_MEASURE_INFO, type InputMeasure } from './textInput';

type Props = ScrollViewProps & {
  /** False for content that scrolls by itself. */
  useScrollView?: boolean;
};

/** Lifts its content when the keyboard would cover the focused input, one made by `createTextInput`. */
export function KeyboardAvoidingScrollView({
  useScrollView = true,
  style,
  children,
  ...container
}: Props) {
  const shift = useShift();
  const content = (
    <Animated.View style={[styles.fill, { transform: [{ translateY: shift }] }]}>
      {children}
    </Animated.View>
  );
  if (!useScrollView) {
    return (
      <View {...container} style={[styles.fill, style]}>
        {content}
      </View>
    );
  }
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      {...container}
      style={[styles.fill, style]}
    >
      {content}
    </ScrollView>
  );
}

function useShift(): Animated.Value {
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    let lift = 0;
    let input: InputMeasure | undefined;
    let liftAtMeasure = 0;
    const liftTo = (distance: number) => {
      lift = distance;
      Animated.timing(shift, {
        toValue: -distance,
        duration: 300,
        useNativeDriver: Platform.OS !== 'web',
      }).start();
    };
    const listeners = [
      emitter.addListener(EMIT_INPUT_MEASURE_INFO, (measured: InputMeasure) => {
        input = measured;
        liftAtMeasure = lift;
      }),
      Keyboard.addListener(keyboardShows, ({ endCoordinates }) => {
        if (input) liftTo(liftFor(input, liftAtMeasure, endCoordinates.screenY));
      }),
      Keyboard.addListener(keyboardHides, () => liftTo(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [shift]);
  return shift;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
});
