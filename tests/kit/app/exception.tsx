import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Card } from '@/components/Card/Card';
import { uploaded, type FormFile } from '@/components/FilePicker/uploads';
import { FormItem } from '@/components/Form/FormItem';
import type { FormItemProps } from '@/components/Form/types';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { space, text } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import { useSubmit } from '@/utils/useSubmit';

const rows: FormItemProps[] = [
  { name: 'quantity', title: '异常数量', componentType: 'number', required: true },
  { name: 'reason', title: '异常说明', componentType: 'textArea' },
  { name: 'files', title: '图片', componentType: 'pictures' },
];

type Report = { quantity: number | ''; reason: string; files: FormFile[] };

const defaultValues: Report = {
  quantity: 3,
  reason: '',
  files: [{ url: '/pictures/coat-12.svg' }],
};

/** A form with pictures, and what it would send. */
export default function ReportPage() {
  const form = useForm({ defaultValues });
  const [sent, setSent] = useState('');
  const save = useSubmit(async () => {
    const { quantity, reason, files } = form.getValues();
    if (!quantity) return Toast.warn('请填写异常数量');
    const filePaths = (await uploaded(files)).map(({ url }) => url);
    setSent(JSON.stringify({ quantity, reason, filePaths }, null, 2));
  });
  return (
    <Layout
      bgType="default"
      leftExtra={<BackIcon />}
      centerExtra="汇报异常"
      rightExtra={<ButtonWrapper onPress={save}>保存</ButtonWrapper>}
      leftStyle={{ width: 80 }}
      rightStyle={{ width: 80 }}
    >
      <FormProvider {...form}>
        <Card renderHeader={null} cardStyle={styles.card}>
          {rows.map((row, index) => (
            <FormItem key={row.name} {...row} showBorder={index < rows.length - 1} />
          ))}
        </Card>
      </FormProvider>
      <Text testID="sent" style={styles.sent}>
        {sent}
      </Text>
    </Layout>
  );
}

const styles = StyleSheet.create({
  card: { margin: space.m, paddingVertical: 0 },
  sent: { ...text.note, marginHorizontal: space.m },
});
