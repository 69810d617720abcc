import type { ProofingOrderListItem } from '@/services/developecenter/proofingOrder';
import type { ReviewRecordDto } from '@/services/developecenter/researchArchiveReview';
import type { StoredFile } from '@/services/types';

import type { Data } from '../platform';
import { basicData } from './basicData';
import { brand, people, userId, type User } from './people';
import { caseOrders } from './proofingCases';
import { at, id } from './sample';

const reviews = () => new Map<string, ReviewRecordDto[]>();

/** The reviews of the sample of an order, the newest first. */
export function reviewsOf(data: Data, order: ProofingOrderListItem): ReviewRecordDto[] {
  const { own, unclaimed } = data(caseOrders);
  const isReviewed = order.proofingState === 16 || [own.id, unclaimed.id].includes(order.id);
  const known = data(reviews).get(order.id) ?? (isReviewed ? firstReviews(order) : []);
  data(reviews).set(order.id, known);
  return known;
}

/** Removes reviews that somebody has seen. False when there is none of them. */
export function removeReviews(data: Data, recordIds: string[]): boolean {
  const lists = [...data(reviews).values()];
  const isMeant = ({ recordId }: ReviewRecordDto) => recordIds.includes(recordId);
  const found = lists.filter((records) => records.some(isMeant));
  for (const records of found) {
    records.splice(0, records.length, ...records.filter((record) => !isMeant(record)));
  }
  return found.length > 0;
}

export const departmentId = (orgName: string) => id('department', orgName);

type Decision = Pick<ReviewRecordDto, 'result' | 'issues'>;

/** A result and pairs of issues, told by the ids of the dictionary. */
export function decision(resultId: string | undefined, pairs: [string, string][]): Decision {
  const rows = basicData();
  const result = rows.find((row) => row.id === resultId);
  const types = [...new Set(pairs.map(([type]) => type))].flatMap((type) =>
    rows.filter((row) => row.id === type),
  );
  return {
    result: result && { id: result.id, value: result.basicDataName },
    issues: types.map(({ id: typeId, basicDataName, attachedBasicData }) => ({
      id: typeId,
      value: basicDataName,
      items: (attachedBasicData ?? [])
        .map((row) => row.attachedBasicData)
        .filter((item) => pairs.some(([type, issue]) => type === typeId && issue === item.id))
        .map((item) => ({ id: item.id, value: item.basicDataName })),
    })),
  };
}

export const reviewer = ({ id: reviewerUserId, nickName, headImgUrl }: User) => ({
  reviewerUserId,
  reviewerUserName: nickName,
  reviewerUserHeadImgUrl: headImgUrl,
});

function firstReviews(order: ProofingOrderListItem): ReviewRecordDto[] {
  const rows = basicData();
  const idOf = (name: string) => rows.find((row) => row.basicDataName === name)!.id;
  const pairs = (type: string, ...issues: string[]): [string, string][] =>
    (rows.find((row) => row.basicDataName === type)?.attachedBasicData ?? [])
      .filter((row) => issues.includes(row.attachedBasicData.basicDataName))
      .map((row) => [row.basicDataId, row.attachedBasicData.id]);
  const person = (name: string) => people().find((user) => user.id === userId(brand, name))!;
  const picture = (fileName: string): StoredFile => ({
    id: id('review picture', order.id, fileName),
    externalUrl: '/pictures/',
    filePath: (order.imgUrl ?? '').replace('/pictures/', ''),
    fileName,
  });
  const review = (place: number, name: string, time: string, more: Partial<ReviewRecordDto>) => ({
    recordId: id('review', order.id, place),
    proofingOrderId: order.id,
    ...reviewer(person(name)),
    reviewerDate: time,
    reviewDeptId: departmentId(person(name).orgList),
    reviewDeptName: person(name).orgList,
    files: [],
    radio: {},
    ...more,
  });
  return [
    review(0, '周敏', at(-1, '16:20'), {
      ...decision(idOf('修改后通过'), [
        ...pairs('版型问题', '肩宽偏大', '袖山起皱'),
        ...pairs('工艺问题', '下摆不齐'),
      ]),
      reviewOpinion: '肩宽收 1 厘米，袖山吃势减少；下摆重新熨烫后再量一次。',
      files: [picture('正面.svg'), picture('肩部细节.svg')],
      radio: { isGenerateQualifiedSample: false, isFinal: false },
    }),
    review(1, '苏雨桐', at(-4, '10:05'), decision(idOf('通过'), [])),
  ];
}
