import { Stack } from 'expo-router';
import { useRef } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';

import { useDivisions } from '@/components/Division/useDivisions';
import type { Localizations } from '@/services/infrastructurecenter/languageText';

import { authFormStore, updateForm } from '../parts/authFormStore';
import { useGetCountryData } from '../parts/FormItemPhone';
import { StepPage } from '../parts/StepPage';
import { SubmitButton } from '../parts/SubmitButton';
import { TextField } from '../parts/TextField';
import type { StepHandle } from '../parts/useStep';
import { CompanyInfo } from './CompanyInfo';
import { FormItemSelect } from './FormItemSelect';
import { useGetSelectedOptions } from './useGetSelectedOptions';

/** The first step of a company's sign-up: the company itself. */
export function SignAccount() {
  const { Trade, CompanySize, askAgain } = useGetSelectedOptions();
  const { countries, askAgain: askForCountries } = useGetCountryData();
  const account = useRef<StepHandle>(null);

  const { companyName, trade, personnelSize, country, area } =
    authFormStore.getState().signAccountInfo;
  const form = useForm({
    mode: 'all',
    defaultValues: { companyName, trade, personnelSize, country, area },
  });
  const chosenCountry = useWatch({ control: form.control, name: 'country' });
  const submit = () =>
    form.handleSubmit((typed) => {
      updateForm('signAccountInfo', typed);
      account.current?.show();
    })();

  return (
    <StepPage title="注册企业账号" note="注册新企业或组织，并填写真实信息">
      <Stack.Screen options={{ title: '注册' }} />
      <FormProvider {...form}>
        <TextField
          name="companyName"
          rules={{ required: '请输入企业或组织名称' }}
          placeholder="请输入企业或组织名称"
          autoComplete="organization"
        />
        <FormItemSelect
          name="trade"
          prompt="请选择行业类型"
          options={toOptions(Trade)}
          askAgain={askAgain}
        />
        <FormItemSelect
          name="personnelSize"
          prompt="请选择人员规模"
          options={toOptions(CompanySize)}
          askAgain={askAgain}
        />
        <FormItemSelect
          name="country"
          prompt="请选择国家"
          options={countries.map((one) => ({ ...one, label: one.name, value: one.code }))}
          askAgain={askForCountries}
          onChosen={() => {
            if (form.getValues('country').value !== 'CN') form.setValue('area', []);
          }}
        />
        {chosenCountry.value === 'CN' && <FormItemAreaSelect />}
        <SubmitButton onPress={submit}>下一步</SubmitButton>
      </FormProvider>
      <CompanyInfo ref={account} />
    </StepPage>
  );
}

function FormItemAreaSelect() {
  const { divisions, load } = useDivisions();
  return (
    <FormItemSelect
      name="area"
      prompt="请选择地区"
      options={divisions}
      askAgain={load.failure ? load.reload : undefined}
      isPath
    />
  );
}

function toOptions(texts: Localizations[string]) {
  return Object.entries(texts ?? {}).map(([value, label]) => ({ label, value }));
}
