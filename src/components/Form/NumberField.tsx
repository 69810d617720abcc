import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { apart } from '@/components/Layout/apart';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { Toast } from '@/components/Toast/Toast';
import { color, fontSize } from '@/components/theme';

import { cutDecimals, numberText, readDigits, readNumber } from './numberText';
import type { EditorProps } from './types';
import { useField } from './useField';

/** Writes a number into the field, or the empty text. */
export function NumberField({
  name,
  title,
  placeholder,
  disabled,
  numberComponents: { max, mode, places, preset } = {},
  itemStyle,
  containerStyle,
  onChange,
  onBlur,
}: EditorProps & { containerStyle?: StyleProp<ViewStyle> }) {
  const { value, setValue, touch } = useField<number | string>(name);
  const [typed, setTyped] = useState('');
  const isDecimal = mode === 'decimal';
  const isDigits = mode === 'digits';
  const held = value === undefined ? preset : value;
  return (
    <NewTextInput
      value={isDigits && held === 0 ? '' : numberText(held, typed, isDecimal)}
      onChangeText={(entry) => {
        const text = places === undefined ? entry : cutDecimals(entry, places);
        const number = isDigits ? readDigits(text) : readNumber(text);
        if (max && number !== null && number > max) {
          Toast.warn(`允许最大输入值为${max}`);
          return;
        }
        setTyped(text);
        if (onChange?.(number === null ? '' : text) !== true) setValue(number ?? '');
      }}
      onBlur={() => {
        setTyped('');
        touch();
        onBlur?.();
      }}
      aria-label={title}
      placeholder={placeholder}
      editable={!disabled}
      keyboardType={isDecimal ? 'decimal-pad' : 'number-pad'}
      containerStyle={[styles.box, apart.box, containerStyle]}
      style={[styles.input, apart.content, disabled && styles.disabled, itemStyle]}
    />
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 0 },
  input: {
    flexGrow: 0,
    flexBasis: 'auto',
    height: 32,
    width: 80,
    paddingHorizontal: 0,
    fontSize: fontSize.small,
    textAlign: 'center',
    backgroundColor: color.background,
  },
  disabled: { color: color.secondary },
});
