import type { ReviewRecordDto } from '@/services/developecenter/researchArchiveReview';
import { asList } from '@/utils/asList';

type Issues = ReviewRecordDto['issues'];

/** "版型问题 肩宽偏大、工艺问题": each issue after its kind, and the kinds of which no issue is named. */
export function issueText(issues: Issues): string {
  return asList(issues)
    .flatMap(({ value, items }) => {
      const named = asList(items).map((item) => `${value ?? ''} ${item.value ?? ''}`);
      return named.length > 0 ? named : value || [];
    })
    .join('、');
}

/** A row for each kind, with its issues in one text. */
export const issueRows = (issues: Issues) =>
  asList(issues).map(({ id, value, items }) => ({
    id,
    value,
    itemsName: asList(items)
      .flatMap((item) => item.value || [])
      .join('、'),
  }));
