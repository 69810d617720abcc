import { delay } from 'es-toolkit';
import { router, useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { ResultSection } from '@/business/QualityCheck/ResultSection';
import { uploaded } from '@/components/FilePicker/uploads';
import { CustomTabView } from '@/components/Layout/CustomTabView';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { Toast } from '@/components/Toast/Toast';
import {
  postProductQcSaveProductQc,
  type ProductQcOrder,
} from '@/services/productordercenter/productQc';
import { dataOf } from '@/utils/request';
import { useHasBeen } from '@/utils/useHasBeen';
import { useFinalSubmit } from '@/utils/useFinalSubmit';

import { PRODUCTQCTYPE } from '../model';
import { canBeSaved, lineOf } from '../quantities';
import { savedAt } from '../routes';
import { EditorFrame } from './EditorFrame';
import { InspectionDetailStep } from './InspectionDetailStep';
import type { InspectorGroup } from './inspectors';
import { ProjectStep } from './ProjectStep';
import { QcBaseInfoForm } from './QcBaseInfoForm';
import { Step } from './Step';
import { StepBar } from './StepBar';
import { useCounted } from './useCounted';
import { findMissing, newCheck, toBody, toValues, type QcValues } from './values';

const steps = [
  { key: 'baseInfo', title: '基本信息' },
  { key: 'inspection', title: '质检详情' },
  { key: 'project', title: '质检项目' },
  { key: 'result', title: '质检结果' },
] as const;
const last = steps.length - 1;

type Props = {
  title: string;
  inspectors: InspectorGroup[];
  /** The check that the form starts from. */
  source?: ProductQcOrder;
  isEdit: boolean;
};

/** One form in four steps. Each is made when it is first shown. */
export function QcEditor({ title, inspectors, source, isEdit }: Props) {
  const [defaultValues] = useState(() =>
    source ? toValues(source, inspectors, !isEdit) : newCheck(),
  );
  const form = useForm<QcValues>({ defaultValues });
  const counted = useCounted(form);

  const [index, setIndex] = useState(0);
  /** The steps before this one are done. */
  const [reached, setReached] = useState(isEdit ? steps.length : 0);
  const hasCounted = useHasBeen(index === 1);

  const isComplete = () => {
    const missing = findMissing(form.getValues());
    if (missing) Toast.warn(missing);
    return !missing;
  };
  const goTo = (step: number) => {
    if (isComplete() && step <= reached) setIndex(step);
  };
  const leadTo = (step: number) => {
    setReached(Math.max(reached, step));
    setIndex(step);
  };
  const wentOnAt = useRef(0);
  const goOn = () => {
    // A quick second tap would pass over a step that nobody has seen.
    if (Date.now() - wentOnAt.current < 300 || !isComplete()) return;
    wentOnAt.current = Date.now();
    leadTo(index + 1);
  };
  const askForQuantities = (message: string) => {
    Toast.warn(message);
    leadTo(1);
    // The save goes on for a moment: a quick second tap must not save what nobody has seen.
    return delay(300);
  };

  const navigation = useNavigation();
  const save = useFinalSubmit(async () => {
    if (!isComplete()) return;
    const values = form.getValues();
    const { typed } = values;
    const storedRows = counted.rows.filter(({ key }) => key in values.stored);
    // If nobody has looked at the quantities, the stored ones are saved, and nothing that was worked out since.
    const lines = hasCounted
      ? counted.rows.map((row) => lineOf(row, { ...counted.sources, typed }))
      : storedRows.map((row) =>
          lineOf(row, { stored: counted.sources.stored, isFullCheck: false }),
        );
    const isFullCheck = values.productQcType === PRODUCTQCTYPE.ALLCHECK;
    const isMissing = counted.load.isLoading || counted.load.failure;
    // Once another order is chosen, a full check needs the number of its pieces.
    const isUntold =
      isFullCheck && counted.isOrdered && lines.some(({ qcQuantity }) => qcQuantity === undefined);
    if (isMissing && (isUntold || (hasCounted && storedRows.length === 0))) {
      return askForQuantities('质检数量尚未加载');
    }
    // A full check can't be saved without any quantities.
    const isUncounted = isFullCheck && !hasCounted && (isUntold || lines.length === 0);
    if (isUncounted || !lines.every(canBeSaved)) return askForQuantities('请填写质检数');
    const files = await uploaded(values.files);
    const reply = await postProductQcSaveProductQc(
      toBody(values, { lines, files, source, isEdit }),
    );
    // Whoever is still here reads it on the next page.
    if (!navigation.isFocused()) Toast.success('保存成功');
    // The platform may tell the id of a new check.
    const savedId = dataOf(reply);
    const newId = typeof savedId === 'string' && savedId ? savedId : undefined;
    return () => router.replace(isEdit ? savedAt('edit', source?.id) : savedAt('add', newId));
  });

  const subject = { counted, source: isEdit ? source : undefined };
  const draw = {
    baseInfo: () => <QcBaseInfoForm own={defaultValues} product={counted.product} />,
    inspection: () => <InspectionDetailStep {...subject} />,
    project: () => <ProjectStep {...subject} />,
    result: () => (
      <Step>
        <ResultSection />
      </Step>
    ),
  };
  return (
    <FormProvider {...form}>
      <EditorFrame
        title={title}
        onSave={save}
        footer={
          <PageFooter>
            <FooterButton
              type={index === 0 ? 'disabled' : 'default'}
              onPress={index === 0 ? undefined : () => setIndex(index - 1)}
            >
              上一步
            </FooterButton>
            <FooterButton
              type={index === last ? 'disabled' : 'primary'}
              onPress={index === last ? undefined : goOn}
            >
              下一步
            </FooterButton>
          </PageFooter>
        }
      >
        <CustomTabView
          navigationState={{ index, routes: [...steps] }}
          onIndexChange={setIndex}
          swipeEnabled={false}
          renderTabBar={() => (
            <StepBar steps={steps} index={index} reached={reached} onPress={goTo} />
          )}
          renderScene={({ route }) => draw[route.key]()}
        />
      </EditorFrame>
    </FormProvider>
  );
}
