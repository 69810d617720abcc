import type { EnumItem } from '@/services/developecenter/common';
import type {
  postResearchArchiveReviewBatchDelete,
  postResearchArchiveReviewGetRecords,
  postResearchArchiveReviewReEdit,
  postResearchArchiveReviewSave,
  ReviewRecordDto,
} from '@/services/developecenter/researchArchiveReview';
import type { SampleInOrderRequest } from '@/services/warehousecenter/sampleWarehouseInOutOrder';

import { basicData } from '../data/basicData';
import { filesOf } from '../data/files';
import { brand, colleagues } from '../data/people';
import { proofingOrders, proofingOrdersOf, states } from '../data/proofingOrders';
import {
  decision,
  departmentId,
  removeReviews,
  reviewer,
  reviewsOf,
} from '../data/proofingReviews';
import { keepVersion } from '../data/proofingVersions';
import { dayOf, id, now } from '../data/sample';
import { warehouses } from '../data/warehouses';
import { refuse, type Call, type Feature, type Sent } from '../platform';
import { found } from '../records';

/** What a new version takes over from the one before. */
const reEditRadios: EnumItem[] = '物料清单 尺寸指示 工艺指示 图样附件 特殊工艺 工序工价 核价清单'
  .split(' ')
  .map((desc, value) => ({ value: value + 1, desc }));

const sampleInOrders = (): SampleInOrderRequest[] => [];

/** Reviews of samples, the warehouse that takes them in, and new versions. */
export const proofingReviews: Feature = ({ data }) => {
  const find = ({ user }: Call, orderId: string) =>
    found(proofingOrdersOf(data, user), orderId, '打样单');

  return {
    'POST /api/developecenter/research-archive-review/get-records': (
      call: Call<Sent<typeof postResearchArchiveReviewGetRecords>>,
    ) => {
      const { researchArchiveId, proofingOrderId, recordId } = call.body;
      const records = reviewsOf(data, find(call, proofingOrderId));
      return {
        researchArchiveId,
        records: records.filter((record) => !recordId || record.recordId === recordId),
      };
    },

    'POST /api/developecenter/research-archive-review/save': (
      call: Call<Sent<typeof postResearchArchiveReviewSave>>,
    ) => {
      const { proofingOrderId, recordId, reviewResultId, issues, radio, ...form } = call.body;
      const records = reviewsOf(data, find(call, proofingOrderId));
      const before = records.find((record) => record.recordId === recordId);
      if (recordId && !before) refuse(404, '评审记录不存在');
      if (!form.reviewerDate) refuse(400, '请选择评审日期');
      const staff = colleagues(data, call.user);
      const person = staff.find((member) => member.id === form.reviewerUserId);
      const department = staff.find(({ orgList }) => departmentId(orgList) === form.reviewDeptId);
      const record: ReviewRecordDto = {
        recordId: recordId ?? id('review', proofingOrderId, now(), records.length),
        proofingOrderId,
        ...(person && reviewer(person)),
        reviewerDate: form.reviewerDate,
        ...decision(reviewResultId, issues),
        reviewDeptId: form.reviewDeptId,
        reviewDeptName: department?.orgList,
        reviewOpinion: form.reviewOpinion,
        files: filesOf(data, form.files, before?.files),
        radio,
      };
      if (before) records.splice(records.indexOf(before), 1, record);
      else records.unshift(record);
    },

    'POST /api/developecenter/research-archive-review/batch-delete': ({
      user,
      body: { recordIds },
    }: Call<Sent<typeof postResearchArchiveReviewBatchDelete>>) => {
      const isDone = user.tenant === brand && removeReviews(data, recordIds);
      if (!isDone) refuse(404, '评审记录不存在');
    },

    'POST /api/developecenter/research-archive-review/re-edit': (
      call: Call<Sent<typeof postResearchArchiveReviewReEdit>>,
    ) => {
      const { proofingOrderId, isAudit, proofingAdjustInfo, proofingSkus } = call.body;
      const source = find(call, proofingOrderId);
      const nameOf = (rowId: string, name: string) =>
        found(data(basicData), rowId, name).basicDataName;
      const orders = data(proofingOrders);
      const day = dayOf(now()).slice(2).replaceAll('-', '');
      const count = orders.filter(({ proofingCode }) => proofingCode.startsWith(`DY${day}`)).length;
      const order = {
        ...source,
        id: id('new version', source.id, count),
        proofingCode: `DY${day}${String(count + 1).padStart(3, '0')}`,
        templateType: nameOf(proofingAdjustInfo.templateTypeId, '样板类型'),
        creationTime: now(),
        proofingState: 0,
        proofingStateValue: states[0],
        auditState: isAudit ? 3 : 0,
      };
      keepVersion(order, {
        proofingOrder: {
          ...proofingAdjustInfo,
          proofingModeName: nameOf(proofingAdjustInfo.proofingModeId, '打样方式'),
        },
        qtys: proofingSkus,
      });
      orders.unshift(order);
    },

    'GET /api/developecenter/common/enum-by-name': ({ query }): EnumItem[] =>
      query.enumName === 'ReEditRadioEnum' ? reEditRadios : [],

    'POST /api/warehousecenter/sample-warehouse-in-out-order/save-after-audit': (
      call: Call<SampleInOrderRequest>,
    ) => {
      const { proofingOrderId, inOutOrder } = call.body;
      find(call, proofingOrderId);
      const { locations } = found(data(warehouses), inOutOrder.warehouseInId, '仓库');
      for (const { quantity, location } of inOutOrder.details) {
        if (!(quantity > 0)) refuse(400, '请填写入库数量');
        const isKnown = locations?.some(({ name, status }) => name === location && status === 1);
        if (location && !isKnown) refuse(400, `货位${location}不存在`);
      }
      data(sampleInOrders).push(call.body);
    },
  };
};
