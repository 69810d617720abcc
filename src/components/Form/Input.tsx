import {
  Platform,
  StyleSheet,
  Text,
  View,
  type TextInputProps,
  type TextStyle,
} from 'react-native';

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
  const { value, setValue } = useField<string | number>(name);
  const text = String(value ?? '');
  const isSecret = inputMode === 'secret';
  const style = [inputMode === 'bold' && styles.bold, itemStyle];
  if (disabled) {
    // A disabled field shows its whole text, on several lines if needed.
    return (
      <View style={look.editor}>
        <Text style={[look.value, look.pale, styles.whole, style]}>
          {(isSecret ? '•'.repeat(text.length) : text) || placeholder}
        </Text>
        {renderIcon}
      </View>
    );
  }
  return (
    <NewTextInput
      value={text}
      onChangeText={(typed) => {
        if (onChange?.(typed) !== true) setValue(typed);
      }}
      onBlur={onBlur}
      aria-label={title ?? placeholder}
      placeholder={placeholder}
      autoCapitalize="none"
      autoCorrect={false}
      keyboardType={keyboardType}
      right={renderIcon}
      {...(isSecret && secret)}
      style={[styles.input, isSecret && masked, style]}
    />
  );
}

/** For secrets of a record, such as the key of an interface. No phone or browser should save them as passwords. */
const secret: TextInputProps = {
  secureTextEntry: Platform.OS !== 'web',
  autoComplete: 'off',
  importantForAutofill: 'no',
  textContentType: 'none',
};
// Browsers offer to save the text of a real password field, so this style only hides the characters.
const masked = Platform.OS === 'web' && ({ WebkitTextSecurity: 'disc' } as TextStyle);

const styles = StyleSheet.create({
  input: {
    minWidth: 150,
    paddingLeft: 0,
    paddingRight: space.xs,
    fontSize: fontSize.small,
    textAlign: 'right',
  },
  bold: { fontWeight: 'bold', textAlign: 'left' },
  whole: { paddingVertical: space.xs },
});
