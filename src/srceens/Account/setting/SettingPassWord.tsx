import { router, useNavigation } from 'expo-router';
import { FormProvider, useForm } from 'react-hook-form';

import { Toast } from '@/components/Toast/Toast';
import { postAmUserChangePwd } from '@/services/permissioncenter/amUser';
import { useSubmit } from '@/utils/useSubmit';

import { NewPasswordFields } from '../parts/NewPasswordFields';
import { SubmitButton } from '../parts/SubmitButton';
import { TextField } from '../parts/TextField';
import { FormPage } from './FormPage';

/** The second step of a new password, after the code of the SMS. */
export function SettingPassWord() {
  const form = useForm({ mode: 'all', defaultValues: { oldPwd: '', password: '', newPwd: '' } });
  const { isFocused } = useNavigation();
  const submit = useSubmit(
    form.handleSubmit(async (passwords) => {
      await postAmUserChangePwd(passwords);
      // The page stays behind the next one, without the passwords.
      form.reset();
      // Whoever has left isn't called back.
      if (isFocused()) router.push('/setting/editSuccess');
      else Toast.success('密码设置成功');
    }),
  );
  return (
    <FormPage
      header="修改密码"
      title="请设置新密码"
      onBack={() => router.dismissTo('/setting/editPassWord')}
      isClose
    >
      <FormProvider {...form}>
        <TextField
          name="oldPwd"
          rules={{ required: '请输入登录密码' }}
          placeholder="请输入登录密码"
          secureTextEntry
          autoComplete="current-password"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => form.setFocus('password')}
        />
        <NewPasswordFields
          name="password"
          repeatName="newPwd"
          prompt="请输入新密码"
          onSubmit={submit}
        />
        <SubmitButton onPress={submit}>确定</SubmitButton>
      </FormProvider>
    </FormPage>
  );
}
