import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { color, radius, space } from '@/components/theme';
import { useHasLeft } from '@/utils/useHasLeft';
import { useSubmit } from '@/utils/useSubmit';

const length = 6;

type Props = {
  value: string;
  onChange: (code: string) => void;
  /** Checks a whole code; called again when the digits were changed and are six again. */
  onComplete: (code: string) => unknown;
};

/** Six cells for a code that was sent or is shown elsewhere. */
export function CodeField({ value, onChange, onComplete }: Props) {
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const [check, isChecking] = useOneByOne(onComplete);

  useEffect(() => {
    // The keyboard of the form below is still on its way down.
    const timer = setTimeout(() => input.current?.focus(), 150);
    return () => clearTimeout(timer);
  }, []);

  const change = (text: string) => {
    const code = text.replace(/\D/g, '').slice(0, length);
    if (code === value) return;
    onChange(code);
    if (code.length === length) check(code);
  };

  return (
    <View aria-busy={isChecking} style={[styles.row, isChecking && styles.busy]}>
      {Array.from({ length }, (_, place) => {
        const isCurrent = isFocused && place === Math.min(value.length, length - 1);
        return (
          <View key={place} style={[styles.cell, isCurrent && styles.current]}>
            {isCurrent && !value[place] ? (
              <View style={styles.caret} />
            ) : (
              <Text style={styles.digit}>{value[place]}</Text>
            )}
          </View>
        );
      })}
      <TextInput
        ref={input}
        value={value}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        aria-label="验证码"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

/**
 * One check at a time. A code that was typed meanwhile is checked next, unless the field is gone by
 * then because the first one was right.
 */
function useOneByOne(action: (code: string) => unknown) {
  const check = useSubmit(async (code: string) => action(code));
  const hasLeft = useHasLeft();
  const isRunning = useRef(false);
  const next = useRef('');
  const start = async (code: string) => {
    next.current = code;
    if (isRunning.current) return;
    isRunning.current = true;
    while (next.current && !hasLeft.current) {
      const text = next.current;
      next.current = '';
      await check(text);
    }
    isRunning.current = false;
  };
  return [start, check.isRunning] as const;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: space.xs },
  busy: { opacity: 0.5 },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    width: 48,
    height: 48,
    borderWidth: 1,
    borderColor: color.white,
    borderRadius: radius.m,
    backgroundColor: color.white,
  },
  current: { borderColor: color.primary },
  digit: { fontSize: 24, lineHeight: 32, color: color.text },
  caret: { width: 2, height: 24, backgroundColor: color.primary },
  // Lies over the cells, unseen, and takes touches, keys and pasted codes. The cells show its digits.
  input: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
  },
});
