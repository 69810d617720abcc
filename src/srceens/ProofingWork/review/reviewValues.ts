import type { FormFile } from '@/components/FilePicker/uploads';
import type {
  ReviewRecordDto,
  ReviewSaveRequest,
} from '@/services/developecenter/researchArchiveReview';
import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT, fieldDate } from '@/utils/format';

/** A kind of issue and an issue of that kind. */
export type IssuePick = [typeId: string, issueId: string];

/** What is undefined was never touched, and isn't sent. */
export type ReviewValues = Pick<
  ReviewSaveRequest,
  | 'reviewerUserId'
  | 'reviewDeptId'
  | 'reviewOpinion'
  | 'isGenerateQualifiedSample'
  | 'isQualifiedTransfromProduct'
  | 'isFinal'
> & { reviewerDate: string; reviewResultId?: string; files?: FormFile[]; issues: IssuePick[] };

/** A saved review as its form shows it. */
export function toValues(record: ReviewRecordDto): ReviewValues {
  const { radio } = record;
  return {
    reviewResultId: record.result?.id,
    // The date editor shows its field as it stands.
    reviewerDate: fieldDate(record.reviewerDate, DATE_TIME_FORMAT),
    reviewerUserId: record.reviewerUserId ?? undefined,
    reviewDeptId: record.reviewDeptId ?? undefined,
    reviewOpinion: record.reviewOpinion ?? undefined,
    files: asList(record.files).map((file) => {
      const url = addressOf(file);
      return { ...file, filename: file.fileName, uri: url, url };
    }),
    issues: asList(record.issues).flatMap(({ id, items }) =>
      asList(items).map((item): IssuePick => [id, item.id]),
    ),
    isGenerateQualifiedSample: radio?.isGenerateQualifiedSample ?? undefined,
    isQualifiedTransfromProduct: radio?.isQualifiedTransfromProduct ?? undefined,
    isFinal: radio?.isFinal ?? undefined,
  };
}

/** The order and the sample that the review belongs to, and its id if it was saved before. */
export type ReviewPlace = Pick<
  ReviewSaveRequest,
  'recordId' | 'proofingOrderId' | 'researchArchiveId'
>;

export function toRequest(
  values: ReviewValues,
  files: { id?: string }[],
  place: ReviewPlace,
): ReviewSaveRequest {
  const { isGenerateQualifiedSample, isQualifiedTransfromProduct, isFinal } = values;
  return {
    ...values,
    ...place,
    files: values.files && files.flatMap(({ id }) => id ?? []),
    radio: { isGenerateQualifiedSample, isQualifiedTransfromProduct, isFinal },
  };
}

/** Kind by kind, in the order in which the kinds were picked first. */
export function groupIssues(picks: IssuePick[]): IssuePick[] {
  const types = [...new Set(picks.map(([typeId]) => typeId))];
  return types.flatMap((type) => picks.filter(([typeId]) => typeId === type));
}

/** Whether a sample with this result has to be made again. */
export const asksForNewVersion = (result: BasicDataItem | undefined): boolean =>
  Boolean(
    result?.basicDataOtherConfig?.some(
      ({ keyStr, value }) =>
        keyStr === 'ResearchArchiveReviewRecord_IsCreateReTemplate' && value === '1',
    ),
  );
