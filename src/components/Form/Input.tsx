import { StyleSheet } from 'react-native';

import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { fontSize, space } from '@/components/theme';

import { look } from './look';
import type { EditorProps } from './types';
import { useField } from './useField';

export function Input({
  name,
  title,
  placeholder = '请输入',
  disabled,
  inputComponents: { renderIcon, inputMode } = {},
  itemStyle,
  onChange,
  onBlur,
  keyboardType,
}: EditorProps) {
  const { value, setValue, touch } = useField<string | number>(name);
  return (
    <NewTextInput
      value={String(value ?? '')}
      onChangeText={(text) => {
        if (onChange?.(text) !== true) setValue(text);
      }}
      onBlur={() => {
        touch();
        onBlur?.();
      }}
      aria-label={title}
      placeholder={placeholder}
      editable={!disabled}
      autoCapitalize="none"
      autoCorrect={false}
      keyboardType={keyboardType}
      right={renderIcon}
      containerStyle={disabled && styles.untouched}
      style={[styles.input, inputMode === 'bold' && styles.bold, disabled && look.pale, itemStyle]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    minWidth: 150,
    paddingLeft: 0,
    paddingRight: space.xs,
    fontSize: fontSize.small,
    textAlign: 'right',
  },
  bold: { fontWeight: 'bold', textAlign: 'left' },
  // A tap on what can't be typed into belongs to the row.
  untouched: { pointerEvents: 'none' },
});
