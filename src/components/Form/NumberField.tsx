import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { apart } from '@/components/Layout/apart';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { Toast } from '@/components/Toast/Toast';
import { color, fontSize } from '@/components/theme';

import { isErased, numberText, readDigits, readNumber } from './numberText';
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
  const { value, setValue } = useField<number | string>(name);
  const [typed, setTyped] = useState('');
  const isDecimal = mode === 'decimal';
  const typedPlaces = isDecimal ? places : 0;
  const isDigits = mode === 'digits';
  const held = value === undefined ? preset : value;
  const shown = isDigits && held === 0 ? '' : numberText(held, typed, typedPlaces);
  return (
    <NewTextInput
      value={shown}
      onChangeText={(entry) => {
        const text = isDigits ? readDigits(entry) : readNumber(entry, typedPlaces);
        if (!text && !isErased(entry, shown)) return;
        if (max && Number(text) > max) {
          Toast.warn(`允许最大输入值为${max}`);
          return;
        }
        setTyped(entry);
        if (onChange?.(text) !== true) setValue(text && Number(text));
      }}
      onBlur={() => {
        setTyped('');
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
