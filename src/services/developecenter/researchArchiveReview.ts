import { jsonBody } from '@/services/operation';
import type { StoredFile } from '@/services/types';

import type { ProofingSku } from './proofingOrder';

/** What the reviewer decides beside the result. */
type ReviewSwitches = {
  isGenerateQualifiedSample?: boolean;
  isQualifiedTransfromProduct?: boolean;
  isFinal?: boolean;
};

type Named = { id: string; value?: string | null };

export type ReviewRecordDto = {
  recordId: string;
  proofingOrderId: string;
  reviewerUserId?: string | null;
  reviewerUserName?: string | null;
  reviewerUserHeadImgUrl?: string | null;
  reviewerDate?: string | null;
  result?: Named | null;
  /** The kinds of issue, each with the issues of that kind. */
  issues?: (Named & { items?: Named[] | null })[] | null;
  reviewDeptId?: string | null;
  reviewDeptName?: string | null;
  reviewOpinion?: string | null;
  files?: StoredFile[] | null;
  radio?: ReviewSwitches | null;
};

type ReviewQuery = { researchArchiveId: string; proofingOrderId: string; recordId?: string };

type ReviewRecords = { researchArchiveId: string; records?: ReviewRecordDto[] | null };

/** The switches are sent twice: as fields of the request, and once more in `radio`. */
export type ReviewSaveRequest = ReviewSwitches & {
  radio: ReviewSwitches;
  /** Absent for a new review. */
  recordId?: string;
  proofingOrderId: string;
  researchArchiveId: string;
  reviewResultId?: string;
  reviewerDate: string;
  reviewerUserId?: string;
  reviewDeptId?: string;
  reviewOpinion?: string;
  /** The ids of the files. */
  files?: string[];
  /** Pairs of a kind of issue and an issue, both as ids. */
  issues: [string, string][];
};

export type ReEditRequest = {
  researchArchiveId: string;
  proofingOrderId: string;
  /** Audits the new version in the same step. */
  isAudit: boolean;
  proofingRadio: { orderRadios: number[] };
  proofingNode: { proofingNodeIds: string[] };
  proofingAdjustInfo: {
    templateTypeId: string;
    proofingModeId: string;
    revisionReason?: string | null;
  };
  proofingSkus: ProofingSku[];
};

export const postResearchArchiveReviewGetRecords = jsonBody<ReviewQuery, ReviewRecords>(
  '/api/developecenter/research-archive-review/get-records',
  { oms: true },
);
export const postResearchArchiveReviewSave = jsonBody<ReviewSaveRequest>(
  '/api/developecenter/research-archive-review/save',
  { oms: true, does: '评审' },
);
export const postResearchArchiveReviewBatchDelete = jsonBody<{ recordIds: string[] }>(
  '/api/developecenter/research-archive-review/batch-delete',
  { oms: true, does: '删除评审' },
);
export const postResearchArchiveReviewReEdit = jsonBody<ReEditRequest>(
  '/api/developecenter/research-archive-review/re-edit',
  { oms: true, does: '创建复版' },
);
