import { useFieldArray } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Card } from '@/components/Card/Card';
import { RetryLine } from '@/components/Empty/RetryLine';
import { FormItem } from '@/components/Form/FormItem';
import type { FormItemProps } from '@/components/Form/types';
import { Icon } from '@/components/Icon/Icon';
import { color, space } from '@/components/theme';
import type { PartnerProfile } from '@/services/oms/partnerProfile';
import { useBasicData } from '@/utils/useBasicData';

const groups = ['SettlementMethod', 'CustomerCategory', 'CustomerLevel'];

const invoiceItems: FormItemProps[] = [
  { name: 'companyName', title: '公司名称' },
  { name: 'creditCode', title: '统一社会信用代码' },
  { name: 'invoicePhone', title: '电话', keyboardType: 'phone-pad' },
  { name: 'invoiceBankName', title: '开户行' },
  { name: 'invoiceBankAccount', title: '银行账号', keyboardType: 'number-pad' },
  { name: 'invoiceAddress', title: '地址' },
];

const contactItems: FormItemProps[] = [
  { name: 'contactName', title: '联系人名称', required: true },
  { name: 'contactPhone', title: '联系人电话', keyboardType: 'phone-pad', required: true },
  { name: 'contactPosition', title: '联系人职位' },
  { name: 'contactAddress', title: '联系人地址' },
];

/** `required` only puts a star at a title. A save checks nothing but the customer's code and two names. */
export function BasicInfoEdit() {
  const { choices, load } = useBasicData(groups);
  const { fields, append, remove } = useFieldArray<PartnerProfile, 'partnerProfileContacts', 'key'>(
    {
      name: 'partnerProfileContacts',
      // By default the key is called "id", which would hide the id of a stored contact.
      keyName: 'key',
    },
  );
  const basicItems: FormItemProps[] = [
    { name: 'code', title: '客户编码', componentType: 'input', required: true },
    { name: 'partnerNameForShort', title: '客户简称', componentType: 'input', required: true },
    { name: 'partnerName', title: '客户全称', componentType: 'input', required: true },
    {
      name: 'partnerClassificationId',
      title: '客户分类',
      componentType: 'select',
      options: choices.CustomerCategory,
      required: true,
    },
    {
      name: 'partnerGradeId',
      title: '客户等级',
      componentType: 'select',
      options: choices.CustomerLevel,
    },
    {
      name: 'settlementMethodId',
      title: '结算方式',
      componentType: 'select',
      options: choices.SettlementMethod,
    },
    {
      name: 'statuz',
      title: '是否启用',
      componentType: 'switch',
      componentProps: { fieldMap: { true: 1, false: 2 } },
      required: true,
    },
  ];
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <Card title="基本信息">
        {basicItems.map(toRow)}
        {load.failure && <RetryLine onRetry={load.reload} />}
      </Card>
      <Card title="开票信息">{invoiceItems.map(toRow)}</Card>
      {fields.map(({ key }, place) => (
        <Card
          key={key}
          title="联系人"
          headerRight={
            <SmallPressable
              role="button"
              aria-label={`删除第${place + 1}个联系人`}
              onPress={() => remove(place)}
            >
              <Icon name="a-shidia1qingchu" size={16} color={color.remove} />
            </SmallPressable>
          }
        >
          {contactItems
            .map((item) => ({ ...item, name: `partnerProfileContacts.${place}.${item.name}` }))
            .map(toRow)}
        </Card>
      ))}
      <ButtonWrapper
        type="default"
        icon="a-tongyonga0xinzeng"
        btnStyle={styles.add}
        onPress={() => append({}, { shouldFocus: false })}
      >
        添加联系人
      </ButtonWrapper>
    </ScrollView>
  );
}

const toRow = (item: FormItemProps, index: number, items: FormItemProps[]) => (
  <FormItem key={index} componentType="input" {...item} showBorder={index < items.length - 1} />
);

const styles = StyleSheet.create({
  page: { padding: space.m, paddingTop: 0 },
  add: { height: 44, borderStyle: 'dashed' },
});
