import { router, Stack } from 'expo-router';
import { useEffect, useRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';

import { Layout } from '@/components/Layout/Layout';
import { Toast } from '@/components/Toast/Toast';
import { color, fontSize, space, text } from '@/components/theme';
import { postConnectV2MLogin, type LoginReply } from '@/services/am/connect';
import { globalStore } from '@/store/globalStore';
import { useIsAgreeChange } from '@/utils/errorReports';
import { useSubmit } from '@/utils/useSubmit';

import { authFormStore, keepTenants, updateForm } from '../parts/authFormStore';
import { clientCredentials } from '../parts/clientCredentials';
import { PasswordField } from '../parts/PasswordField';
import { SubmitButton } from '../parts/SubmitButton';
import { TextField } from '../parts/TextField';
import type { StepHandle } from '../parts/useStep';
import { FormItemIsAgree } from './FormItemIsAgree';
import { MultifactorialCode } from './MultifactorialCode';
import { SelectEnterprise } from './SelectEnterprise';
import { useEnter } from './useEnter';

const forgetPassword = () => updateForm('accountLoginInfo', { password: '' });

export function Login() {
  const isAgree = useStore(globalStore, (state) => state.isAgree);
  useIsAgreeChange(isAgree);
  useEffect(() => forgetPassword, []);

  const enter = useEnter();
  const secondFactor = useRef<StepHandle>(null);
  const tenantChoice = useRef<StepHandle>(null);

  /** Resolves to the platform's answer if that is a refusal, otherwise to nothing. */
  const logIn = async (code?: { Code: string }): Promise<LoginReply | undefined> => {
    const { name, password } = authFormStore.getState().accountLoginInfo;
    const reply = await postConnectV2MLogin({
      UserName: name,
      Password: password,
      ...clientCredentials,
      ...code,
    });
    if (reply.access_token) {
      await enter(reply.access_token);
    } else if (reply.code === 302) {
      keepTenants(reply.data);
      secondFactor.current?.hide();
      tenantChoice.current?.show();
    } else {
      return reply;
    }
  };

  const form = useForm({
    mode: 'all',
    defaultValues: authFormStore.getState().accountLoginInfo,
  });
  const submit = useSubmit(() =>
    form.handleSubmit(async (typed) => {
      if (!isAgree) {
        Toast.warn('请勾选服务协议');
        return;
      }
      updateForm('accountLoginInfo', typed);
      const refusal = await logIn().catch(noAnswer);
      if (refusal?.code === 205) secondFactor.current?.show();
      else if (refusal) Toast.fail(refusal.error?.message || '发生错误');
    })(),
  );
  const multifactorialCodeLogin = async (Code: string) => {
    const refusal = await logIn({ Code }).catch(noAnswer);
    if (refusal) Toast.fail(refusal.code === 205 ? '验证码错误' : '发生错误');
  };

  const openPhoneLogin = () => {
    if (isAgree) router.push('/phoneLogin');
    else Toast.warn('请勾选服务协议');
  };

  const { bottom } = useSafeAreaInsets();
  return (
    <Layout hideHeader>
      <Stack.Screen options={{ title: '登录' }} />
      <View style={[styles.page, { paddingBottom: bottom + space.l }]}>
        <Text role="heading" style={styles.title}>
          欢迎登录VarneloSCM
        </Text>
        <FormProvider {...form}>
          <TextField
            name="name"
            rules={{ required: '请输入用户名/手机号/邮箱' }}
            icon="yonghu"
            placeholder="用户名/手机号/邮箱"
            autoComplete="username"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => form.setFocus('password')}
          />
          <PasswordField returnKeyType="go" onSubmitEditing={submit} />
          <FormItemIsAgree isAgree={isAgree} />
          <SubmitButton onPress={submit}>登录</SubmitButton>
        </FormProvider>
        <Link onPress={openPhoneLogin}>手机号登录</Link>

        <View style={styles.footer}>
          <Link onPress={() => router.push('/signAccount')}>注册企业账户</Link>
          <Text style={styles.divider}>|</Text>
          <Link onPress={() => router.push('/resetPassword')}>忘记密码</Link>
        </View>
        <Text style={styles.notice}>{legalNotice}</Text>
      </View>
      <MultifactorialCode ref={secondFactor} onOk={multifactorialCodeLogin} />
      <SelectEnterprise ref={tenantChoice} />
    </Layout>
  );
}

const noAnswer = (): LoginReply => ({});

/** The operator's own name and registration belong here. */
const legalNotice = '© Varnelo 版权所有  浙ICP备00000000号';

function Link({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <Text role="link" onPress={onPress} style={styles.link}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: space.l, paddingTop: 88 },
  title: {
    marginBottom: 40,
    fontSize: fontSize.large,
    lineHeight: 34,
    fontWeight: 'bold',
    color: color.text,
  },
  link: { ...text.link, alignSelf: 'center', padding: space.m },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 'auto',
  },
  divider: { fontSize: fontSize.body, color: color.border },
  notice: { ...text.note, textAlign: 'center' },
});
