import type { ReactNode } from 'react';
import { useController, type RegisterOptions } from 'react-hook-form';
import { StyleSheet, Text, type TextInputProps } from 'react-native';

import type { IconName } from '@/components/Icon/glyphs';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, fontSize } from '@/components/theme';

type Rules = Pick<RegisterOptions, 'required' | 'minLength' | 'validate' | 'deps'>;

type Props = Omit<TextInputProps, 'value' | 'onChangeText'> & {
  /** The field of the form around. */
  name: string;
  rules?: Rules;
  icon?: IconName;
  /** Stands before the icon. */
  left?: ReactNode;
  /** Shown while the field has no message of its own. */
  message?: ReactNode;
  /** What is kept of a text: all of it unless given. */
  read?: (text: string) => string;
};

/** A text input with the line under it in which its message appears. */
export function TextField({ name, rules, icon, left, message, read, onBlur, ...input }: Props) {
  const {
    field: { value, onChange, onBlur: touch, ref },
    fieldState: { error, isTouched },
    formState: { isSubmitted },
  } = useController({ name, rules });
  return (
    <>
      <NewTextInput
        inputRef={ref}
        value={value}
        onChangeText={(text) => onChange(read ? read(text) : text)}
        onBlur={(event) => {
          touch();
          onBlur?.(event);
        }}
        aria-label={input.placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        left={
          <>
            {left}
            {icon && <NewTextInput.LeftIcon name={icon} />}
          </>
        }
        containerStyle={styles.row}
        {...input}
      />
      <FieldMessage>{((isTouched || isSubmitted) && error?.message) || message}</FieldMessage>
    </>
  );
}

/** Keeps its place while it is empty: a button must not move away from the finger on it. */
export function FieldMessage({ children }: { children: ReactNode }) {
  return (
    <Text accessibilityLiveRegion="polite" style={styles.message}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  message: {
    minHeight: 24,
    paddingTop: 2,
    paddingLeft: 12,
    fontSize: fontSize.small,
    lineHeight: 18,
    color: color.danger,
  },
});
