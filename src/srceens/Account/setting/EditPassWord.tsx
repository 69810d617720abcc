import { router, useNavigation } from 'expo-router';
import { useRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { AuthCode, type AuthCodeHandle } from '../parts/AuthCode';
import { authFormStore, updateForm } from '../parts/authFormStore';
import { FormItemPhone } from '../parts/FormItemPhone';
import { isRightCode } from '../parts/isRightCode';
import { SubmitButton } from '../parts/SubmitButton';
import { FormPage } from './FormPage';

/** The first step of a new password: the code of an SMS. */
export function EditPassWord() {
  const authCode = useRef<AuthCodeHandle>(null);
  const form = useForm({ mode: 'all', defaultValues: authFormStore.getState().phoneLoginInfo });
  const { isFocused } = useNavigation();
  const sendCode = () =>
    form.handleSubmit((phone) => {
      updateForm('phoneLoginInfo', phone);
      authCode.current?.show(phone);
    })();
  const checkCode = async (code: string, sessionId: string) => {
    const { phone, areaCode: phoneAreaCode } = form.getValues();
    if (await isRightCode({ sessionId, code, phone, phoneAreaCode })) {
      if (isFocused()) router.push('/setting/settingPassWord');
    } else {
      authCode.current?.showError('验证码错误！');
    }
  };
  return (
    <FormPage header="修改密码" title="请输入手机号">
      <FormProvider {...form}>
        <FormItemPhone returnKeyType="next" onSubmitEditing={sendCode} />
        <SubmitButton onPress={sendCode}>下一步</SubmitButton>
      </FormProvider>
      <AuthCode ref={authCode} onOk={checkCode} />
    </FormPage>
  );
}
