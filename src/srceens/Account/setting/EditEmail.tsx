import { router, useNavigation } from 'expo-router';
import { FormProvider, useForm } from 'react-hook-form';

import { Toast } from '@/components/Toast/Toast';
import { postAmUserUpdateEmail } from '@/services/permissioncenter/amUser';
import { userStore } from '@/store/userStore';
import { useSubmit } from '@/utils/useSubmit';

import { PasswordField } from '../parts/PasswordField';
import { SubmitButton } from '../parts/SubmitButton';
import { TextField } from '../parts/TextField';
import { FormPage } from './FormPage';

export function EditEmail() {
  const form = useForm({ mode: 'all', defaultValues: { password: '', email: '' } });
  const { isFocused } = useNavigation();
  const submit = useSubmit(
    form.handleSubmit(async (values) => {
      await postAmUserUpdateEmail(values);
      form.reset();
      Toast.success('修改邮箱成功');
      userStore.getState().getLoginInfo().catch(console.error);
      if (isFocused()) router.dismissTo('/setting');
    }),
  );
  return (
    <FormPage header="修改邮箱" note="更换后，将通过最新邮箱进行登录">
      <FormProvider {...form}>
        <PasswordField
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => form.setFocus('email')}
        />
        <TextField
          name="email"
          rules={{ required: '邮箱' }}
          placeholder="请输入邮箱"
          keyboardType="email-address"
          autoComplete="email"
          returnKeyType="done"
          onSubmitEditing={submit}
        />
        <SubmitButton onPress={submit}>确定</SubmitButton>
      </FormProvider>
    </FormPage>
  );
}
