import { StyleSheet, Text, View } from 'react-native';

import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, fontSize, space } from '@/components/theme';

import { useKeyboardScrollView } from './useKeyboardScrollView';

const maxLength = 200;

type Props = {
  value: string;
  onChangeValue: (value: string) => void;
  onBlur?: () => void;
  /** What a screen reader calls it. */
  title?: string;
  placeholder?: string;
  disabled?: boolean;
};

/** Four lines with the number of their characters. In a form it is a `FormItem` of the kind "textArea". */
export function RemarkTextArea({
  value,
  onChangeValue,
  onBlur,
  title,
  placeholder = '请输入备注描述',
  disabled,
}: Props) {
  const scrollEnabled = useKeyboardScrollView();
  return (
    <View style={styles.box}>
      <NewTextInput
        value={value}
        onChangeText={onChangeValue}
        onBlur={onBlur}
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
        {value.length}/{maxLength}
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
