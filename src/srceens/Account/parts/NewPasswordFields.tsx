import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { color, radius, space } from '@/components/theme';

import { meetsPasswordRules } from './passwordRules';
import { PasswordStrength } from './PasswordStrength';
import { TextField } from './TextField';

type Props = {
  /** The form's fields for the password and for its repetition. */
  name: string;
  repeatName: string;
  /** Asks for the password, in the empty field and under it. */
  prompt: string;
  /** For the keyboard's own key. */
  onSubmit: () => void;
};

/** A new password and its repetition. While the first is typed, its strength stands above it. */
export function NewPasswordFields({ name, repeatName, prompt, onSubmit }: Props) {
  const { setFocus } = useFormContext();
  const [isFocused, setFocused] = useState(false);
  return (
    <>
      <View style={styles.field}>
        <TextField
          name={name}
          rules={{ required: prompt, validate: meetsPasswordRules, deps: repeatName }}
          placeholder={prompt}
          {...hidden}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus(repeatName)}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
        {isFocused && <Strength name={name} />}
      </View>
      <TextField
        name={repeatName}
        rules={{
          required: '请输入确认密码',
          validate: (text, values) => text === values[name] || '两次输入密码不一致',
        }}
        placeholder="请再次确认密码"
        {...hidden}
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
    </>
  );
}

const hidden = {
  secureTextEntry: true,
  autoComplete: 'new-password',
  // A password that the phone makes up has to meet the rules as well.
  passwordRules: 'minlength: 12; required: lower; required: upper; required: digit;',
} as const;

function Strength({ name }: { name: string }) {
  const password = useWatch({ name });
  return (
    <View style={styles.card}>
      <PasswordStrength password={password} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { zIndex: 1 },
  card: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    right: 0,
    marginBottom: space.s,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: color.white,
    boxShadow: '0 4px 16px rgba(19, 21, 35, 0.12)',
    pointerEvents: 'none',
  },
});
