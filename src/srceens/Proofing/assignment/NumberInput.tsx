import { clamp } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { isErased, numberText, readNumber } from '@/components/Form/numberText';
import type { IconName } from '@/components/Icon/glyphs';
import { Icon } from '@/components/Icon/Icon';
import { color, fontSize, radius } from '@/components/theme';

type Props = {
  /** What the number counts, for a screen reader. */
  label: string;
  value?: number | string | null;
  onChange: (value: number) => void;
  min?: number;
  max?: number;
};

/** A number with a button at each side that takes or adds one. Its owner keeps it. */
export function NumberInput({ label, value, onChange, min = 0, max = 99_999 }: Props) {
  const [typed, setTyped] = useState('');
  const number = Number(value) || 0;
  const shown = numberText(number, typed);
  const report = (next: number) => onChange(clamp(next, min, max));
  return (
    <View style={styles.box}>
      <Step name="a-" label={`${label}减少`} onPress={() => report(number - 1)} />
      <TextInput
        value={shown}
        onChangeText={(entry) => {
          const text = readNumber(entry);
          if (!text && !isErased(entry, shown)) return;
          setTyped(entry);
          report(Number(text));
        }}
        onBlur={() => setTyped('')}
        aria-label={label}
        allowFontScaling={false}
        keyboardType="numeric"
        maxLength={10}
        selectTextOnFocus
        style={styles.input}
      />
      <Step name="a-tongyonga0xinzeng" label={`${label}增加`} onPress={() => report(number + 1)} />
    </View>
  );
}

type StepProps = { name: IconName; label: string; onPress: () => void };

function Step({ name, label, onPress }: StepProps) {
  return (
    <SmallPressable
      role="button"
      aria-label={label}
      hitSlop={6}
      onPress={onPress}
      style={styles.step}
    >
      <Icon name={name} size={12} color={color.text} />
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    width: 120,
    height: 32,
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: radius.m,
  },
  step: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  input: {
    width: 56,
    paddingVertical: 0,
    paddingHorizontal: 0,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: color.border,
    fontSize: fontSize.body,
    color: color.text,
    textAlign: 'center',
  },
});
