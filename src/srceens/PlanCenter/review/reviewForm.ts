import { isNil, mapValues, omit, omitBy } from 'es-toolkit';

import {
  getInternalAuditResultInternalAuditResultId,
  type InternalAuditResultSave,
  type OwnInternalAuditResult,
} from '@/services/developecenter/internalAudit';
import { createPersonalStore } from '@/store/personal';
import { dataOf } from '@/utils/request';

import { InternalAuditMethodEnum } from '../internalAuditStore';

/** The remarks that have a line of their own, once their tag is chosen. */
export const INTERNAL_AUDIT_COMMENT_TAGS = [
  { label: '版型', key: 'patternComment' },
  { label: '颜色', key: 'colorComment' },
  { label: '设计', key: 'designComment' },
  { label: '工艺', key: 'technologyComment' },
] as const;

type TagKey = (typeof INTERNAL_AUDIT_COMMENT_TAGS)[number]['key'];

export type ReviewForm = Record<TagKey | 'comprehensiveComment', string> & {
  /** 1 to 5 stars, or 1 pass and 0 reject. Null until something is chosen. */
  result: number | null;
  /** The chosen ones. The others keep their text, which isn't sent. */
  tags: TagKey[];
};

/** The user's review of a sample. Without one it is an empty record, into which `correct` can put the first. */
export const loadReview = async (question: {
  internalAuditResultId: string;
}): Promise<OwnInternalAuditResult> =>
  dataOf(await getInternalAuditResultInternalAuditResultId(question)) ?? {};

/** What the platform holds, with what was entered since. */
export function formOf(
  review: OwnInternalAuditResult | null | undefined,
  method: number,
  entered: Partial<ReviewForm> = {},
): ReviewForm {
  const result = isNil(review?.result) ? null : Number(review.result);
  return {
    // 0 stars mean that nothing was chosen. Without stars, 0 is a verdict.
    result: method === InternalAuditMethodEnum.SCORE ? result || null : result,
    patternComment: review?.patternComment ?? '',
    colorComment: review?.colorComment ?? '',
    designComment: review?.designComment ?? '',
    technologyComment: review?.technologyComment ?? '',
    comprehensiveComment: review?.comprehensiveComment ?? '',
    tags: INTERNAL_AUDIT_COMMENT_TAGS.map(({ key }) => key).filter((key) => review?.[key]),
    ...entered,
  };
}

/** What is sent of a form, or null while it has no result. */
export function reviewFrom(
  { result, tags, comprehensiveComment, ...texts }: ReviewForm,
  internalAuditProductId: string,
): InternalAuditResultSave | null {
  if (result === null) return null;
  const textOf = (key: TagKey) => (tags.includes(key) ? texts[key] : '');
  return {
    result,
    patternComment: textOf('patternComment'),
    colorComment: textOf('colorComment'),
    designComment: textOf('designComment'),
    technologyComment: textOf('technologyComment'),
    comprehensiveComment,
    internalAuditProductId,
  };
}

/** What was entered and not sent yet, by the sample's id: it outlives a look at another sample. */
export const reviewDrafts = createPersonalStore<{ [sampleId: string]: Partial<ReviewForm> }>(
  () => ({}),
);

export function enter(sampleId: string, changes: Partial<ReviewForm>): void {
  reviewDrafts.setState((drafts) => ({ [sampleId]: { ...drafts[sampleId], ...changes } }));
}

/** Forgets what was sent of a draft. What has been entered meanwhile stays. */
export function forgetDraft(sampleId: string, sent: Partial<ReviewForm> = {}): void {
  reviewDrafts.setState((drafts) => ({
    [sampleId]: omitBy(drafts[sampleId] ?? {}, (value, field) => value === sent[field]),
  }));
}

/** Forgets stars and verdicts that weren't sent: later they would look like the stored review. Texts are kept. */
export const forgetResults = (): void =>
  reviewDrafts.setState((drafts) => mapValues(drafts, (draft) => omit(draft, ['result'])));
