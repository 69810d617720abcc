import { useDeferredValue, useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import type { IconName } from '@/components/Icon/glyphs';
import { Icon } from '@/components/Icon/Icon';
import { color, fontSize, radius, space } from '@/components/theme';

type Props = TextInputProps & {
  inputRef?: Ref<TextInput>;
  left?: ReactNode;
  right?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** For the text itself: its inner spacing, for example. */
  contentStyle?: StyleProp<TextStyle>;
};

/** An iPhone puts these between letters that may still become a Chinese character. Nobody has typed them. */
const withoutGaps = (text: string) => text.replaceAll('\u2006', '');

export function NewTextInput({
  value,
  onChangeText,
  inputRef,
  left,
  right,
  containerStyle,
  style,
  contentStyle,
  ...input
}: Props) {
  // The text as the phone's own field holds it: any other would interrupt an input method that is composing.
  const [typed, setTyped] = useState<{ text: string; before?: string }>({ text: '' });
  // If the text is kept outside of this field's sheet, its new value comes a moment after the field is drawn.
  const isUnanswered = useDeferredValue(typed) !== typed && typed.before === value;
  const isOwn = isUnanswered || withoutGaps(typed.text) === value;
  return (
    <View style={[styles.row, containerStyle]}>
      {left}
      <TextInput
        ref={inputRef}
        allowFontScaling={false}
        placeholderTextColor={color.secondary}
        underlineColorAndroid="transparent"
        {...input}
        value={value !== undefined && isOwn ? typed.text : value}
        onChangeText={(text) => {
          setTyped({ text, before: value });
          onChangeText?.(withoutGaps(text));
        }}
        style={[styles.input, style, contentStyle]}
      />
      {right}
    </View>
  );
}

export function NewTextInputLeftIcon({ name }: { name: IconName }) {
  return <Icon name={name} size={14.5} color={color.secondary} style={styles.leftIcon} />;
}

export function NewTextInputRightIcon({ name }: { name: IconName }) {
  return <Icon name={name} size={14.5} color={color.secondary} style={styles.rightIcon} />;
}

NewTextInput.LeftIcon = NewTextInputLeftIcon;
NewTextInput.RightIcon = NewTextInputRightIcon;

const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: radius.m,
    backgroundColor: color.white,
  },
  input: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    minWidth: 0,
    height: 48,
    paddingVertical: 0,
    paddingHorizontal: space.m,
    fontSize: fontSize.body,
    color: color.text,
    backgroundColor: color.white,
  },
  leftIcon: { marginLeft: space.m },
  rightIcon: { marginRight: space.m },
});
