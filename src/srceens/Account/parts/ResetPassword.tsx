import type { Ref } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useSubmit } from '@/utils/useSubmit';

import { NewPasswordFields } from './NewPasswordFields';
import { StepOverlay } from './StepPage';
import { SubmitButton } from './SubmitButton';
import { useStep, type StepHandle } from './useStep';

type Props = {
  ref: Ref<StepHandle>;
  /** Gets the new password. The step stays open until its owner hides it. */
  onOk?: (password: string) => unknown;
};

/** The step in which somebody sets a new password. It starts empty each time. */
export function ResetPassword({ ref, onOk }: Props) {
  const { isShown, hide } = useStep(ref);
  if (!isShown) return null;
  return (
    <StepOverlay title="请设置新密码" onBack={hide} isClose>
      <PasswordForm onOk={onOk} />
    </StepOverlay>
  );
}

function PasswordForm({ onOk }: Pick<Props, 'onOk'>) {
  const form = useForm({ mode: 'all', defaultValues: { password: '', passwordConfirm: '' } });
  const submit = useSubmit(form.handleSubmit(({ password }) => onOk?.(password)));
  return (
    <FormProvider {...form}>
      {/* The strength of the password appears here. */}
      <View style={styles.space} />
      <NewPasswordFields
        name="password"
        repeatName="passwordConfirm"
        prompt="请输入登录密码"
        onSubmit={submit}
      />
      <SubmitButton onPress={submit}>确定</SubmitButton>
    </FormProvider>
  );
}

const styles = StyleSheet.create({ space: { height: 48 } });
