import { router, useNavigation } from 'expo-router';
import { useRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { Toast } from '@/components/Toast/Toast';
import { postUpdatePhone } from '@/services/permissioncenter/amUser';
import { userStore } from '@/store/userStore';

import { AuthCode, type AuthCodeHandle } from '../parts/AuthCode';
import { authFormStore, updateForm } from '../parts/authFormStore';
import { FormItemPhone } from '../parts/FormItemPhone';
import { SubmitButton } from '../parts/SubmitButton';
import { TextField } from '../parts/TextField';
import { FormPage } from './FormPage';

/** Another number to sign in with, proved by the code of an SMS. */
export function EditPhone() {
  const authCode = useRef<AuthCodeHandle>(null);
  const form = useForm({
    mode: 'all',
    defaultValues: { pwd: '', ...authFormStore.getState().phoneLoginInfo },
  });
  const { isFocused } = useNavigation();
  const sendCode = () =>
    form.handleSubmit(({ phone, areaCode }) => {
      updateForm('phoneLoginInfo', { phone, areaCode });
      authCode.current?.show({ phone, areaCode });
    })();
  const changePhone = async (code: string, ticket: string) => {
    const { phone, areaCode: phoneAreaCode, pwd } = form.getValues();
    // The platform asks for the session of the sign-in; where it gave none, the SMS has one.
    const sessionId = userStore.getState().userInfo.sessionId || ticket;
    await postUpdatePhone({ sessionId, phone, phoneAreaCode, pwd, code }, { sessionId });
    // Whoever has left isn't called back.
    if (isFocused()) return router.push('/setting/editPhoneSuccess');
    Toast.success('更换手机号成功');
    userStore.getState().getLoginInfo().catch(console.error);
  };
  return (
    <FormPage
      header="更换手机号"
      title="请输入新的手机号"
      note="更换后，将通过最新手机号进行登录"
      onBack={() => router.dismissTo('/setting')}
    >
      <FormProvider {...form}>
        <TextField
          name="pwd"
          placeholder="请输入登录密码"
          secureTextEntry
          autoComplete="current-password"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => form.setFocus('phone')}
        />
        <FormItemPhone isAreaCodeOptional returnKeyType="next" onSubmitEditing={sendCode} />
        <SubmitButton onPress={sendCode}>下一步</SubmitButton>
      </FormProvider>
      <AuthCode ref={authCode} onOk={changePhone} />
    </FormPage>
  );
}
