import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { uploaded, type KeptFile } from '@/components/FilePicker/uploads';
import { FormItem } from '@/components/Form/FormItem';
import { EditorPage } from '@/components/Layout/EditorPage';
import { space } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import type { PortalCustomer } from '@/services/oms/receiveOrderCenter';
import {
  postScheduledRelease,
  postScheduledReleaseModify,
  type ScheduledRelease,
} from '@/services/oms/scheduledRelease';
import { useFinalSubmit } from '@/utils/useFinalSubmit';
import { useReturnTo } from '@/utils/useReturnTo';

import { missingForSave, toRequest, type AppointForm } from './appointForm';
import { AppointFields } from './AppointFields';
import { codeOfCourier } from './codeOfCourier';
import { GoodsCard } from './GoodsCard';
import { useCourierOfNumber } from './useCourierOfNumber';

export type Start = {
  /** What is booked again. */
  before: ScheduledRelease | null;
  form: AppointForm;
  /** Said as long as there are no goods. */
  note?: string;
};

type Props = {
  /** Null for a new appointment. */
  id: string | null;
  title: string;
  start: Start;
  customers: PortalCustomer[];
  /** Given when the customers could not be loaded. */
  onAskAgain?: () => Promise<void>;
};

export function AppointEditor({
  id,
  title,
  start: { before, form: values, note },
  customers,
  onAskAgain,
}: Props) {
  const form = useForm<AppointForm>({ defaultValues: values });
  const courierOfNumber = useCourierOfNumber(form);
  const returnTo = useReturnTo();

  // The list may lack the customer of an appointment, or may not have come.
  const known = customers.some(({ customerCode }) => customerCode === values.customerCode);
  const own = { customerCode: values.customerCode ?? '', customerName: nameIn(values, before) };
  const everyCustomer = known || !own.customerCode ? customers : [own, ...customers];

  const save = useFinalSubmit(async () => {
    const missing = missingForSave(form.getValues());
    if (missing) return Toast.warn(missing);
    await courierOfNumber();
    const filled = form.getValues();
    const request = toRequest(filled, {
      before,
      expressCode: await codeOfCourier(filled.expressCompany, before),
      customerName: everyCustomer.find((one) => one.customerCode === filled.customerCode)
        ?.customerName,
      files: await uploaded<KeptFile>(filled.files),
    });
    if (id === null) await postScheduledRelease(request);
    else await postScheduledReleaseModify({ ...request, id });
    Toast.success(id === null ? '新增成功' : '修改成功');
    return () => returnTo('/oms/appointDeliver');
  });

  return (
    <EditorPage title={title} onSave={save}>
      <FormProvider {...form}>
        <View style={styles.page}>
          <GoodsCard customers={everyCustomer} onAskAgain={onAskAgain} note={note} />
          <AppointFields />
          <Card title="附件">
            <FormItem name="files" title="图片" componentType="pictures" />
          </Card>
        </View>
      </FormProvider>
    </EditorPage>
  );
}

const nameIn = ({ goods }: AppointForm, before: ScheduledRelease | null) =>
  before?.customerName ?? goods[0]?.customerName ?? '';

const styles = StyleSheet.create({
  page: { padding: space.m },
});
