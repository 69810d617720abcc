import type {
  InternalAuditResultSave,
  postInternalAuditGetPaged,
  postInternalAuditGetProductPaged,
} from '@/services/developecenter/internalAudit';

import { brand } from '../data/people';
import {
  ownReview,
  reviewMeetings,
  sampleDetail,
  sampleRow,
  type ReviewedSample,
} from '../data/reviewMeetings';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Feature, type Sent } from '../platform';
import { found } from '../records';

/** Meetings that review samples. */
export const internalAudit: Feature = ({ data }) => {
  const meetingsOf = ({ user }: Call) => (user.tenant === brand ? data(reviewMeetings) : []);

  const find = (call: Call, sampleId: string) => {
    const meeting = meetingsOf(call).find(({ samples }) =>
      samples.some((sample) => sample.id === sampleId),
    );
    const sample = found(meeting?.samples ?? [], sampleId, '评审样衣');
    return { meeting: meeting!, sample };
  };

  /** The sample that somebody is about to judge, and the place of their review among the others. */
  const judge = (call: Call, sampleId: string): { sample: ReviewedSample; place: number } => {
    const { meeting, sample } = find(call, sampleId);
    if (!sampleRow(meeting, sample, call.user).isAllowComment) refuse(403, '您不能评审该样衣');
    return { sample, place: sample.reviews.findIndex(({ userId }) => userId === call.user.id) };
  };

  const reviewFrom = (call: Call<InternalAuditResultSave>) => {
    const { internalAuditProductId, result, ...comments } = call.body;
    const { meeting } = find(call, internalAuditProductId);
    const results = meeting.internalAuditMethod === 1 ? [1, 2, 3, 4, 5] : [0, 1];
    if (!results.includes(result)) refuse(400, '请选择评审结果');
    return { userId: call.user.id, result, ...comments };
  };

  return {
    'POST /api/developecenter/internal-audit/get-paged': (
      call: Call<Sent<typeof postInternalAuditGetPaged>>,
    ) => {
      const page = pagedList(meetingsOf(call), call.body, {
        status: (meeting, status) => meeting.status === Number(status),
      });
      return { ...page, items: page.items.map(({ samples: _, ...meeting }) => meeting) };
    },

    'POST /api/developecenter/internal-audit/get-product-paged': (
      call: Call<Sent<typeof postInternalAuditGetProductPaged>>,
    ) => {
      const { internalAuditId, orderByMethod, ...query } = call.body;
      const meeting = found(meetingsOf(call), String(internalAuditId), '内审会');
      const rows = meeting.samples.map((sample) => sampleRow(meeting, sample, call.user));
      const field = meeting.internalAuditMethod === 1 ? 'score' : 'passesQty';
      const sorting = { 1: `${field} desc`, 2: field }[Number(orderByMethod)] ?? '';
      return pagedList(
        rows,
        { ...query, sorting },
        { status: (row, status) => row.status === Number(status) },
      );
    },

    'GET /api/developecenter/internal-audit/product/<internalAuditProductId>': (call: Call) => {
      const { meeting, sample } = find(call, call.params.internalAuditProductId);
      return sampleDetail(meeting, sample, call.user);
    },

    'GET /api/developecenter/internal-audit/result/<internalAuditResultId>': (call: Call) =>
      ownReview(find(call, call.params.internalAuditResultId).sample, call.user),

    'POST /api/developecenter/internal-audit/result': (call: Call<InternalAuditResultSave>) => {
      const { sample, place } = judge(call, call.body.internalAuditProductId);
      if (place >= 0) refuse(400, '您已评审过该样衣');
      sample.reviews.unshift(reviewFrom(call));
    },

    'POST /api/developecenter/internal-audit/modify-result': (
      call: Call<InternalAuditResultSave>,
    ) => {
      const { sample, place } = judge(call, call.body.internalAuditProductId);
      if (place < 0) refuse(400, '您还没有评审该样衣');
      sample.reviews[place] = reviewFrom(call);
    },

    'DELETE /api/developecenter/internal-audit/result/<internalAuditProductId>': (call: Call) => {
      const { sample, place } = judge(call, call.params.internalAuditProductId);
      if (place < 0) refuse(400, '您还没有评审该样衣');
      sample.reviews.splice(place, 1);
    },
  };
};
