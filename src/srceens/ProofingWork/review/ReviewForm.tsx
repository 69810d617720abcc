import dayjs from 'dayjs';
import { useState } from 'react';
import { FormProvider, useController, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Loaded } from '@/components/Empty/Loaded';
import { RetryLine } from '@/components/Empty/RetryLine';
import { FormItem } from '@/components/Form/FormItem';
import { useField } from '@/components/Form/useField';
import { ImagePicker } from '@/components/ImagePicker/ImagePicker';
import { panel, space } from '@/components/theme';
import type { ReviewRecordDto } from '@/services/developecenter/researchArchiveReview';
import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';
import { useUserId } from '@/store/useUserId';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { together } from '@/utils/together';

import { enabled } from '../enabled';
import { FormBody } from '../FormBody';
import { OrderHeader } from '../OrderHeader';
import { Tile, Tiles } from '../Tiles';
import { useLateDefaults } from '../useLateDefaults';
import { useRest } from '../useRest';
import { IssueCard } from './IssueCard';
import { ReviewFooter } from './ReviewFooter';
import { toValues, type ReviewPlace, type ReviewValues } from './reviewValues';
import type { ReviewOptions } from './useReviewOptions';

type Props = { place: ReviewPlace; options: ReviewOptions; record?: ReviewRecordDto };

export function ReviewForm({ place, options, record }: Props) {
  const userId = useUserId();
  const results = enabled(options.results.data);
  const departments = asList(options.departments.data);
  const users = asList(options.users.data).filter(({ isEnabled }) => isEnabled);

  const choices = together(options.departments, options.users);

  const [defaultValues] = useState(() => (record ? toValues(record) : newReview()));
  const form = useForm<ReviewValues>({ defaultValues });
  const rest = useRest(form);
  useLateDefaults(
    form,
    record
      ? {}
      : {
          reviewResultId: results[0]?.id,
          reviewDeptId: departments[0]?.id,
          reviewerUserId: userId,
        },
  );
  return (
    <FormProvider {...form}>
      <FormBody isSaving={rest.isSaving}>
        <OrderHeader proofingOrderId={place.proofingOrderId} />
        <Card title="评审结果">
          <Loaded load={options.results}>{() => <ResultTiles results={results} />}</Loaded>
          <FormItem
            name="reviewerDate"
            title="评审日期"
            componentType="picker"
            showTime
            required
            showBorder
          />
          <FormItem
            name="reviewDeptId"
            title="责任部门"
            componentType="select"
            options={departments.map(({ id, orgName }) => ({ value: id, label: orgName }))}
            load={options.departments}
            showBorder
          />
          <FormItem
            name="reviewerUserId"
            title="评审人"
            componentType="select"
            options={users.map(({ id, nickName }) => ({ value: id, label: nickName }))}
            load={options.users}
          />
          {choices.failure && <RetryLine onRetry={choices.reload} />}
        </Card>
        <IssueCard load={options.issueTypes} />
        <Card title="评审建议">
          <FormItem name="reviewOpinion" componentType="textArea" placeholder="说说你的建议" />
        </Card>
        <Card title="上传附件">
          <Files />
        </Card>
        <View style={styles.switches}>
          <FormItem
            name="isGenerateQualifiedSample"
            title="生成合格样"
            componentType="switch"
            showBorder
          />
          <FormItem
            name="isQualifiedTransfromProduct"
            title="评审后,自动转大货"
            componentType="switch"
            showBorder
          />
          <FormItem name="isFinal" title="作为最终评审,并结束" componentType="switch" />
        </View>
      </FormBody>
      <ReviewFooter
        rest={rest}
        place={place}
        results={results}
        savedResult={record?.result?.value}
        isWaiting={together(options.results, options.departments).data === undefined}
      />
    </FormProvider>
  );
}

const newReview = (): ReviewValues => ({
  reviewerDate: dayjs().format(DATE_TIME_FORMAT),
  issues: [],
});

function ResultTiles({ results }: { results: BasicDataItem[] }) {
  const { value, setValue } = useField<ReviewValues['reviewResultId']>('reviewResultId');
  return (
    <Tiles>
      {results.map(({ id, basicDataName }) => (
        <Tile
          key={id}
          isOnly
          label={basicDataName}
          isActive={id === value}
          onPress={() => setValue(id)}
        />
      ))}
    </Tiles>
  );
}

function Files() {
  const {
    field: { value, onChange },
  } = useController<ReviewValues, 'files'>({ name: 'files' });
  return (
    <View style={styles.files}>
      <ImagePicker mode="list" imgList={value} onChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  files: { paddingBottom: space.m },
  switches: { ...panel, paddingHorizontal: space.m },
});
