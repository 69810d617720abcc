import { router, useIsFocused } from 'expo-router';
import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { uploaded } from '@/components/FilePicker/uploads';
import { Icon } from '@/components/Icon/Icon';
import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { Toast } from '@/components/Toast/Toast';
import { color, space, text } from '@/components/theme';
import { postResearchArchiveReviewSave } from '@/services/developecenter/researchArchiveReview';
import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';
import { useLater } from '@/utils/useLater';
import { useSubmit } from '@/utils/useSubmit';

import { FormFooter } from '../FormFooter';
import type { Rest } from '../useRest';
import { asksForNewVersion, toRequest, type ReviewPlace, type ReviewValues } from './reviewValues';

type Props = {
  rest: Rest;
  place: ReviewPlace;
  results: BasicDataItem[];
  /** The name of the saved result, which may no longer be among `results`. */
  savedResult?: string | null;
  /** The results and departments, of which the form preselects one each, aren't loaded yet. */
  isWaiting: boolean;
};

/** Finishes a review, and leads on to the warehouse or to the next version of the sample. */
export function ReviewFooter({ rest, place, results, savedResult, isWaiting }: Props) {
  const form = useFormContext<ReviewValues>();
  const [dialog, setDialog] = useState<'finish' | 'storage' | 'newVersion' | null>(null);
  const close = () => setDialog(null);
  const later = useLater(useIsFocused());
  const resultId = useWatch<ReviewValues, 'reviewResultId'>({ name: 'reviewResultId' });
  const result = results.find(({ id }) => id === resultId);

  const open = (pathname: '/proofing/sampleStorage/[id]' | '/proofing/createMultiVersion/[id]') => {
    const { proofingOrderId, researchArchiveId: raId } = place;
    router.push({ pathname, params: { id: raId, proofingOrderId, raId } });
  };
  const save = async (next: 'newVersion' | null = null) => {
    await rest.restAfter(async () => {
      const values = form.getValues();
      const files = await uploaded(values.files);
      await postResearchArchiveReviewSave(toRequest(values, files, place));
    });
    setDialog(next);
    // Above the question that may follow.
    Toast.success({ message: '评审成功', position: next ? 'top' : 'middle' });
  };

  const isComplete = () => {
    const missing = isWaiting
      ? '评审选项尚未加载'
      : !form.getValues('reviewerDate') && '请选择评审日期';
    if (missing) Toast.warn(missing);
    return !missing;
  };
  const finish = useSubmit(async () => {
    if (!isComplete()) return;
    const isNextDue = asksForNewVersion(result) || form.getValues('isGenerateQualifiedSample');
    if (isNextDue) await save('newVersion');
    else setDialog('finish');
  });
  const confirmFinish = useSubmit(() => save(), finish);
  const askToStore = useSubmit(async () => {
    if (isComplete()) setDialog('storage');
  }, finish);
  const store = useSubmit(async () => {
    close();
    await save();
    later(() => open('/proofing/sampleStorage/[id]'));
  }, finish);

  return (
    <>
      <FormFooter
        isResting={rest.isResting}
        minor={{ label: '完成评审并入库', onPress: askToStore, isRunning: store.isRunning }}
        major={{
          label: '完成评审',
          onPress: finish,
          isRunning: finish.isRunning || confirmFinish.isRunning,
        }}
      />
      <ConfirmModal visible={dialog === 'finish'} onClose={close} handleConfirm={confirmFinish}>
        <Question>确定完成此评审</Question>
      </ConfirmModal>
      <ConfirmModal visible={dialog === 'storage'} onClose={close} handleConfirm={store}>
        <Question>确定完成评审并入库</Question>
      </ConfirmModal>
      <ConfirmModal
        visible={dialog === 'newVersion'}
        onClose={close}
        cancelText="暂不创建"
        confirmText="创建复版"
        handleConfirm={() => {
          close();
          open('/proofing/createMultiVersion/[id]');
        }}
      >
        <Question title="创建复版">
          {`当前版次样衣评审结果为【${result?.basicDataName ?? savedResult ?? ''}】， 是否创建复版？`}
        </Question>
      </ConfirmModal>
    </>
  );
}

function Question({ title, children }: { title?: string; children: string }) {
  return (
    <View style={styles.question}>
      <Icon name="tixing" size={25} color={color.warning} />
      {title && <Text style={text.strong}>{title}</Text>}
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: space.s, padding: space.xl },
  text: { ...text.body, textAlign: 'center' },
});
