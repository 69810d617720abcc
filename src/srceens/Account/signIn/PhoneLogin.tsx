import { Stack } from 'expo-router';
import { useRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { Toast } from '@/components/Toast/Toast';
import { postConnectMPhoneLogin } from '@/services/am/connect';
import { globalStore } from '@/store/globalStore';

import { AuthCode, type AuthCodeHandle } from '../parts/AuthCode';
import { authFormStore, keepTenants, updateForm } from '../parts/authFormStore';
import { clientCredentials } from '../parts/clientCredentials';
import { FormItemPhone } from '../parts/FormItemPhone';
import { StepPage } from '../parts/StepPage';
import { SubmitButton } from '../parts/SubmitButton';
import type { StepHandle } from '../parts/useStep';
import { SelectEnterprise } from './SelectEnterprise';
import { useEnter } from './useEnter';

export function PhoneLogin() {
  const enter = useEnter();
  const authCode = useRef<AuthCodeHandle>(null);
  const tenantChoice = useRef<StepHandle>(null);

  const form = useForm({ mode: 'all', defaultValues: authFormStore.getState().phoneLoginInfo });
  const submit = () =>
    form.handleSubmit((typed) => {
      if (!globalStore.getState().isAgree) {
        Toast.warn('请勾选服务协议');
        return;
      }
      updateForm('phoneLoginInfo', typed);
      authCode.current?.show(typed);
    })();

  const onAuthCodeOk = async (Code: string, sessionId: string) => {
    const { phone, areaCode } = authFormStore.getState().phoneLoginInfo;
    const { clientId, client_id, ProductId, DisableProductId, ...others } = clientCredentials;
    const reply = await postConnectMPhoneLogin({
      Phone: phone,
      Code,
      sessionId,
      clientId,
      client_id,
      ProductId,
      DisableProductId,
      PhoneAreaCode: areaCode,
      ...others,
    });
    if (reply.access_token) {
      await enter(reply.access_token);
    } else if (reply.code === 302) {
      keepTenants(reply.data);
      authCode.current?.hide();
      tenantChoice.current?.show();
    } else if (reply.code !== 204) {
      authCode.current?.showError(reply.message || '登录失败');
    }
  };

  return (
    <StepPage title="请输入手机号">
      <Stack.Screen options={{ title: '手机号登录' }} />
      <FormProvider {...form}>
        <FormItemPhone returnKeyType="next" onSubmitEditing={submit} />
        <SubmitButton onPress={submit}>下一步</SubmitButton>
      </FormProvider>
      <AuthCode ref={authCode} onOk={onAuthCodeOk} />
      <SelectEnterprise ref={tenantChoice} />
    </StepPage>
  );
}
