import { useRef, type Ref } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { Toast } from '@/components/Toast/Toast';
import { postConnectAccountExists, postConnectRegister } from '@/services/am/connect';
import { useSubmit } from '@/utils/useSubmit';

import { AuthCode, type AuthCodeHandle } from '../parts/AuthCode';
import { authFormStore, updateForm } from '../parts/authFormStore';
import { FormItemPhone } from '../parts/FormItemPhone';
import { isRightCode } from '../parts/isRightCode';
import { ResetPassword } from '../parts/ResetPassword';
import { ResetPasswordSuccess } from '../parts/ResetPasswordSuccess';
import { StepOverlay } from '../parts/StepPage';
import { SubmitButton } from '../parts/SubmitButton';
import { TextField } from '../parts/TextField';
import { useStep, type StepHandle } from '../parts/useStep';
import { toRegistration } from './registration';

/** The second step of a company's sign-up: its first account. Hidden, it keeps what was typed. */
export function CompanyInfo({ ref }: { ref: Ref<StepHandle> }) {
  const { isShown, hide } = useStep(ref);
  const authCode = useRef<AuthCodeHandle>(null);
  const newPassword = useRef<StepHandle>(null);
  const success = useRef<StepHandle>(null);

  const { NickName, phone, phoneAreaCode } = authFormStore.getState().signAccountInfo;
  const form = useForm({ mode: 'all', defaultValues: { NickName, phone, phoneAreaCode } });
  const submit = useSubmit(() =>
    form.handleSubmit(async (typed) => {
      if (await checkAccountNameRepeat(typed.NickName.trim())) return;
      updateForm('signAccountInfo', typed);
      authCode.current?.show({ phone: typed.phone, areaCode: typed.phoneAreaCode });
    })(),
  );

  const onAuthCodeOk = async (code: string, sessionId: string) => {
    const info = authFormStore.getState().signAccountInfo;
    const sent = { sessionId, code, phone: info.phone, phoneAreaCode: info.phoneAreaCode };
    if (!(await isRightCode(sent))) {
      authCode.current?.showError('验证码错误！');
      return;
    }
    updateForm('signAccountInfo', { code, sessionId });
    authCode.current?.hide();
    newPassword.current?.show();
  };

  const onResetPasswordOk = async (pwd: string) => {
    await postConnectRegister(toRegistration(authFormStore.getState().signAccountInfo, pwd));
    Toast.success('注册成功！');
    newPassword.current?.hide();
    success.current?.show();
  };

  if (!isShown) return null;
  return (
    <StepOverlay title="设置企业信息" note="完成个人信息验证，即可注册成功" onBack={hide}>
      <FormProvider {...form}>
        <TextField
          name="NickName"
          placeholder="请输入你的账户（选填）"
          autoComplete="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => form.setFocus('phone')}
        />
        <FormItemPhone areaCodeName="phoneAreaCode" returnKeyType="next" onSubmitEditing={submit} />
        <SubmitButton onPress={submit}>下一步</SubmitButton>
      </FormProvider>
      <AuthCode ref={authCode} onOk={onAuthCodeOk} />
      <ResetPassword ref={newPassword} onOk={onResetPasswordOk} />
      <ResetPasswordSuccess ref={success} />
    </StepOverlay>
  );
}

/** Says what is wrong with the account's name, if anything is. */
async function checkAccountNameRepeat(userName: string): Promise<boolean> {
  if (/[^A-Za-z0-9]/.test(userName)) {
    Toast.warn('帐号名不允许特殊字符，请修改');
    return true;
  }
  const { code, data } = await postConnectAccountExists({ userName });
  const isTaken = code === 200 && data === true;
  if (isTaken) Toast.warn('帐号名重复，请修改');
  return isTaken;
}
