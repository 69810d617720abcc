import { StyleSheet, Text, View } from 'react-native';

import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, radius, space, text } from '@/components/theme';

import { useKeyboardScrollView } from './useKeyboardScrollView';

const maxLength = 200;

type Props = {
  value: string;
  onChangeValue: (value: string) => void;
  onFocus?: () => void;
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
  onFocus,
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
        onFocus={onFocus}
        onBlur={onBlur}
        aria-label={title ?? placeholder}
        placeholder={placeholder}
        editable={!disabled}
        multiline
        numberOfLines={4}
        // A text from elsewhere may be longer. Android would cut it, and an iPhone let nobody shorten it.
        maxLength={Math.max(maxLength, value.length)}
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
  box: { borderRadius: radius.m, overflow: 'hidden', backgroundColor: color.background },
  input: {
    ...text.small,
    height: 88,
    paddingTop: space.m,
    paddingBottom: 0,
    textAlignVertical: 'top',
    backgroundColor: color.background,
  },
  counter: { ...text.note, padding: space.xs, paddingRight: space.s, textAlign: 'right' },
});
