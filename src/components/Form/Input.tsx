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
    // What can't be typed into shows all that it holds.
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

/** Keys and the like belong to a record. They are no passwords that a phone or a browser may keep. */
const secret: TextInputProps = {
  secureTextEntry: Platform.OS !== 'web',
  autoComplete: 'off',
  importantForAutofill: 'no',
  textContentType: 'none',
};
// A browser offers to keep what stands in a field for passwords.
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
