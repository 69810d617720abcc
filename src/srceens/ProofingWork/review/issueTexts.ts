import type { ReviewRecordDto } from '@/services/developecenter/researchArchiveReview';

type Issues = ReviewRecordDto['issues'];

/** "版型问题 肩宽偏大、工艺问题": each issue after its kind, and the kinds of which no issue is named. */
export function issueText(issues: Issues): string {
  return (issues ?? [])
    .flatMap(({ value, items }) =>
      items?.length ? items.map((item) => `${value ?? ''} ${item.value ?? ''}`) : value || [],
    )
    .join('、');
}

/** A row for each kind, with its issues in one text. */
export const issueRows = (issues: Issues) =>
  (issues ?? []).map(({ id, value, items }) => ({
    id,
    value,
    itemsName: (items ?? []).flatMap((item) => item.value || []).join('、'),
  }));
