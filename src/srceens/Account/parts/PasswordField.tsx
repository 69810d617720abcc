import type { ComponentProps } from 'react';

import { TextField } from './TextField';

type Props = Pick<
  ComponentProps<typeof TextField>,
  'onSubmitEditing' | 'returnKeyType' | 'submitBehavior'
>;

/** The password that the person has now, offered by the phone's own store of passwords. */
export function PasswordField(props: Props) {
  return (
    <TextField
      name="password"
      rules={{ required: '请输入密码' }}
      icon="mima"
      placeholder="请输入密码"
      secureTextEntry
      autoComplete="current-password"
      {...props}
    />
  );
}
