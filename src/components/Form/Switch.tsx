import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { color } from '@/components/theme';

type SwitchValue = boolean | number | string | null | undefined;

export type SwitchProps = {
  value: SwitchValue;
  onValueChange?: (value: SwitchValue) => void;
  disabled?: boolean;
  /** What stands for on and off. */
  fieldMap?: { true: SwitchValue; false: SwitchValue };
  'aria-label'?: string;
};

const booleans = { true: true, false: false };

/** Turns at once when it is pressed, and whenever its owner gives it another value. */
export function Switch({
  value,
  onValueChange,
  disabled,
  fieldMap = booleans,
  'aria-label': label,
}: SwitchProps) {
  const [given, setGiven] = useState(value);
  const [shown, setShown] = useState(value);
  if (value !== given) {
    setGiven(value);
    setShown(value);
  }
  const isOn = shown === fieldMap.true;

  const [position] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => {
    Animated.timing(position, {
      toValue: isOn ? 1 : 0,
      duration: 200,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [isOn, position]);
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [-8, 8] });

  return (
    <Pressable
      role="switch"
      aria-checked={isOn}
      aria-label={label}
      disabled={disabled}
      onPress={() => {
        const next = isOn ? fieldMap.false : fieldMap.true;
        setShown(next);
        onValueChange?.(next);
      }}
      style={styles.touch}
    >
      <View style={[styles.track, disabled && styles.disabled]}>
        <Animated.View style={[styles.on, { opacity: position }]} />
        <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // 44 points for the finger, while the switch takes up its own size only.
  touch: { paddingVertical: 10, marginVertical: -10, paddingHorizontal: 2, marginHorizontal: -2 },
  track: {
    width: 40,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: color.faint,
  },
  disabled: { opacity: 0.5 },
  on: { ...StyleSheet.absoluteFill, backgroundColor: color.primary },
  knob: { width: 21.6, height: 21.6, borderRadius: 10.8, backgroundColor: color.white },
});
