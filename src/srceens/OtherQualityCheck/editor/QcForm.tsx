import { useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { idOf } from '@/business/QualityCheck/choices';
import { ResultSection } from '@/business/QualityCheck/ResultSection';
import { uploaded } from '@/components/FilePicker/uploads';
import { BackIcon } from '@/components/Layout/BackIcon';
import { EditorPage } from '@/components/Layout/EditorPage';
import { space } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import { goBack } from '@/utils/goBack';
import { useFinalSubmit } from '@/utils/useFinalSubmit';

import type { Check, QcKind } from '../kind';
import { useReference } from '../useReference';
import { BaseInfoForm } from './BaseInfoForm';
import { useAsDraft } from './drafts';
import { MaterialSection } from './MaterialSection';
import { SummaryRows } from './SummaryRows';
import { TechnologySection } from './TechnologySection';
import { findMissing, newCheck, toBody, toValues, type QcValues } from './values';

type Props = {
  kind: QcKind;
  title: string;
  /** The check that the form starts from. */
  source?: Check;
  isCopy?: boolean;
  status?: string;
};

export function QcForm({ kind, title, source, isCopy = false, status }: Props) {
  const [defaultValues] = useState(() => (source ? toValues(source, isCopy) : newCheck()));
  const form = useForm<QcValues>({ defaultValues });
  useAsDraft(kind, form);

  const [subjectId, orderId, originType] = useWatch({
    control: form.control,
    name: ['subjectId', 'orderId', 'originType'],
  });
  const reference = useReference(kind, { subjectId: idOf(subjectId), orderId, originType });

  const save = useFinalSubmit(async () => {
    const values = form.getValues();
    const missing = findMissing(values, kind).at(-1);
    if (missing) {
      Toast.warn(missing);
      return;
    }
    const files = await uploaded(values.files);
    await kind.save(toBody(values, { files, source, isCopy, status }), values);
    Toast.success('保存成功');
    return goBack;
  });

  return (
    <FormProvider {...form}>
      <EditorPage title={title} left={<BackIcon />} onSave={save}>
        <View style={page}>
          <BaseInfoForm kind={kind} own={defaultValues} subject={reference.subject} />
          <SummaryRows kind={kind} />
          <MaterialSection materials={reference.materials} />
          <TechnologySection technology={reference.technology} />
          <ResultSection filesFirst />
        </View>
      </EditorPage>
    </FormProvider>
  );
}

const page = { paddingHorizontal: space.m, paddingBottom: space.m };
