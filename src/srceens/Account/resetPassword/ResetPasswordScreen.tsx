import { Stack } from 'expo-router';
import { useRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { Toast } from '@/components/Toast/Toast';
import { postConnectUpdatePwdPhone } from '@/services/am/connect';

import { AuthCode, type AuthCodeHandle } from '../parts/AuthCode';
import { authFormStore, updateForm } from '../parts/authFormStore';
import { FormItemPhone } from '../parts/FormItemPhone';
import { isRightCode } from '../parts/isRightCode';
import { ResetPassword } from '../parts/ResetPassword';
import { ResetPasswordSuccess } from '../parts/ResetPasswordSuccess';
import { StepPage } from '../parts/StepPage';
import { SubmitButton } from '../parts/SubmitButton';
import type { StepHandle } from '../parts/useStep';

export function ResetPasswordScreen() {
  const authCode = useRef<AuthCodeHandle>(null);
  const newPassword = useRef<StepHandle>(null);
  const success = useRef<StepHandle>(null);

  const { phone, areaCode } = authFormStore.getState().resetPasswordInfo;
  const form = useForm({ mode: 'all', defaultValues: { phone, areaCode } });
  const submit = () =>
    form.handleSubmit((typed) => {
      updateForm('resetPasswordInfo', typed);
      authCode.current?.show(typed);
    })();

  const onAuthCodeOk = async (code: string, sessionId: string) => {
    const info = authFormStore.getState().resetPasswordInfo;
    const sent = { sessionId, code, phone: info.phone, phoneAreaCode: info.areaCode };
    if (!(await isRightCode(sent))) {
      authCode.current?.showError('验证码错误！');
      return;
    }
    updateForm('resetPasswordInfo', { authCode: code, sessionId });
    authCode.current?.hide();
    newPassword.current?.show();
  };

  const onSetPasswordOk = async (Pwd: string) => {
    const info = authFormStore.getState().resetPasswordInfo;
    const reply = await postConnectUpdatePwdPhone({
      Phone: info.phone,
      Code: info.authCode,
      phoneAreaCode: info.areaCode,
      sessionId: info.sessionId,
      Pwd,
    });
    if (reply.code !== 200) {
      Toast.fail(reply.message || '密码重置失败！');
      return;
    }
    Toast.success('密码重置成功！');
    newPassword.current?.hide();
    success.current?.show();
  };

  return (
    <StepPage title="重新设置密码，请输入手机号">
      <Stack.Screen options={{ title: '忘记密码' }} />
      <FormProvider {...form}>
        <FormItemPhone returnKeyType="next" onSubmitEditing={submit} />
        <SubmitButton onPress={submit}>下一步</SubmitButton>
      </FormProvider>
      <AuthCode ref={authCode} onOk={onAuthCodeOk} />
      <ResetPassword ref={newPassword} onOk={onSetPasswordOk} />
      <ResetPasswordSuccess ref={success} />
    </StepPage>
  );
}
