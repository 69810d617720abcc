import { useState } from 'react';
import { useController, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, Text, type TextInputProps } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { ModalPicker } from '@/components/Picker/ModalPicker';
import { color, space, text } from '@/components/theme';
import { getAreaCountryWithAreaCode } from '@/services/middlegroundfoundationcenter/area';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { bareNumber } from './bareNumber';
import { TextField } from './TextField';

/** The countries with their dialling codes, in the platform's order; none until they are there. */
export function useGetCountryData() {
  const { data, failure, reload } = useLoad(getAreaCountryWithAreaCode, {});
  return { countries: asList(data), askAgain: failure ? reload : undefined };
}

const phoneRules = {
  required: '请输入手机号',
  minLength: { value: 11, message: '请输入正确的手机号码' },
};

type PhoneProps = Pick<TextInputProps, 'returnKeyType' | 'onSubmitEditing'> & {
  /** The form's fields for the number and for the dialling code. */
  name?: string;
  areaCodeName?: string;
  /** The form can go on without a dialling code. */
  isAreaCodeOptional?: boolean;
};

export function FormItemPhone({
  name = 'phone',
  areaCodeName = 'areaCode',
  isAreaCodeOptional = false,
  ...input
}: PhoneProps) {
  const { errors, isSubmitted } = useFormState({ name: areaCodeName });
  const areaCodeError = errors[areaCodeName]?.message;
  const areaCode = useWatch({ name: areaCodeName });
  return (
    <TextField
      name={name}
      rules={phoneRules}
      placeholder="请输入手机号"
      keyboardType="phone-pad"
      autoComplete="tel"
      read={(text) => bareNumber(text, areaCode)}
      left={<FormItemAreaCode name={areaCodeName} isOptional={isAreaCodeOptional} />}
      icon="yidongduan"
      message={isSubmitted && typeof areaCodeError === 'string' && areaCodeError}
      {...input}
    />
  );
}

type AreaCodeProps = { name: string; isOptional?: boolean };

function FormItemAreaCode({ name, isOptional = false }: AreaCodeProps) {
  const { countries, askAgain } = useGetCountryData();
  const {
    field: { value, onChange },
  } = useController({ name, rules: { required: !isOptional && '请选择区号' } });
  // The wheels are made at the first tap: most people keep the code that stands there.
  const [picker, setPicker] = useState<'none' | 'open' | 'closed'>('none');
  return (
    <>
      <Pressable
        role="button"
        aria-label={`区号 +${value}`}
        onPress={() => {
          void askAgain?.();
          setPicker('open');
        }}
        style={styles.areaCode}
      >
        <Text style={text.body}>+{value}</Text>
        <Icon name="a-jiantoua2xialaxia" size={12} color={color.secondary} />
      </Pressable>
      {picker !== 'none' && (
        <ModalPicker
          visible={picker === 'open'}
          onClose={() => setPicker('closed')}
          options={countries.map(({ name: country, phoneArea }) => ({
            label: `${country}(+${phoneArea})`,
            value: phoneArea,
          }))}
          value={[value]}
          onOk={([chosen]) => onChange(chosen)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  areaCode: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    height: 48,
    paddingHorizontal: space.m,
    borderRightWidth: 1,
    borderRightColor: color.border,
  },
});
