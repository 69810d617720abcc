import { StyleSheet, Text, View } from 'react-native';

import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, fontSize, space } from '@/components/theme';

import type { EditorProps } from './types';
import { useField } from './useField';
import { useKeyboardScrollView } from './useKeyboardScrollView';

const maxLength = 200;

export function TextArea({ name, title, placeholder = '请输入备注描述', disabled }: EditorProps) {
  const { value, setValue, touch } = useField<string>(name);
  const text = value ?? '';
  const scrollEnabled = useKeyboardScrollView();
  return (
    <View style={styles.box}>
      <NewTextInput
        value={text}
        onChangeText={setValue}
        onBlur={touch}
        aria-label={title}
        placeholder={placeholder}
        editable={!disabled}
        multiline
        numberOfLines={4}
        maxLength={maxLength}
        autoCapitalize="none"
        autoCorrect={false}
        scrollEnabled={scrollEnabled}
        style={styles.input}
      />
      <Text style={styles.counter}>
        {text.length}/{maxLength}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', minHeight: 100 },
  input: {
    height: 100,
    paddingVertical: space.m,
    fontSize: fontSize.small,
    lineHeight: 20,
    textAlignVertical: 'top',
    backgroundColor: color.background,
  },
  counter: {
    position: 'absolute',
    right: space.s,
    bottom: space.s,
    fontSize: fontSize.small,
    color: color.secondary,
    pointerEvents: 'none',
  },
});
