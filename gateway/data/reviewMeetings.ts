import type {
  InternalAudit,
  InternalAuditProductDetail,
  InternalAuditProductRow,
  InternalAuditResult,
  OwnInternalAuditResult,
} from '@/services/developecenter/internalAudit';

import type { Data } from '../platform';
import { basicDataId } from './basicData';
import { brand, people, userId, type User } from './people';
import { archiveDetail, archives, type SampleArchive } from './sampleArchives';
import { at, dayOf, id, pick, shuffle } from './sample';
import { skusOfStyle } from './styleSkus';

type Comments = Pick<
  InternalAuditResult,
  'patternComment' | 'colorComment' | 'designComment' | 'technologyComment' | 'comprehensiveComment'
>;

type SampleReview = Comments & { userId: string; result: number };

/** A sample on the table of one meeting. */
export type ReviewedSample = {
  id: string;
  archive: SampleArchive;
  /** Who of the brand may review it: nobody judges a design of their own. */
  judges: string[];
  reviews: SampleReview[];
};

export type ReviewMeeting = InternalAudit &
  Record<'internalAuditTypeId' | 'brandId' | 'yearId' | 'seasonId' | 'creationTime', string> & {
    /** 1 the archive of samples, 2 the archive of styles. */
    productSource: number;
    samples: ReviewedSample[];
  };

/** By stars and by verdict. */
const [score, audit] = [1, 2];

/** Name, state, method, type, number of samples. */
const meetings: [string, number, number, string, number][] = [
  ['2027春夏第二轮样衣评审', 2, score, '样衣评审', 12],
  ['A&B#1', 2, audit, '设计评审', 6],
  ['2027全年基础款订货评审', 2, score, '订货评审', 60],
  ['VARNELO-LAB 联名系列：设计师、买手与供应链共同参加的第一次企划评审', 8, audit, '企划评审', 9],
  ['2027早秋企划评审', 6, score, '企划评审', 4],
  ['2027秋季首轮样衣评审', 1, audit, '样衣评审', 3],
  ['2027春夏首轮样衣评审', 5, score, '样衣评审', 8],
  ['针织专场评审', 4, score, '样衣评审', 5],
  ['2026冬季返单评审', 7, audit, '订货评审', 2],
  ['2026秋冬补充款评审', 3, score, '设计评审', 1],
  ['2026秋冬订货评审', 5, audit, '订货评审', 7],
];

const remarks = [
  '整体廓形好看，可以作为本季主推。',
  '',
  '和去年的畅销款接近，建议换一个面料再看。',
  '上身效果比挂样好。',
];

const staff = people().filter(({ tenant }) => tenant === brand);
const own = staff.find((person) => person.id === userId(brand, '林晓'))!;
const colleagues = staff.filter((person) => person !== own);

function reviewBy(person: User, method: number, chance: number): SampleReview {
  return {
    userId: person.id,
    result: method === score ? 2 + (chance % 4) : Number(chance % 4 > 0),
    patternComment: chance % 3 === 0 ? '肩线可以再放松一点' : '',
    colorComment: chance % 5 === 0 ? '偏灰，建议加一个亮色' : '',
    designComment: '',
    technologyComment: chance % 4 === 1 ? '领口走线需要更平整' : '',
    comprehensiveComment: pick(remarks, chance >> 3),
  };
}

export function reviewMeetings(data: Data): ReviewMeeting[] {
  const all = data(archives);
  let next = 0;
  return meetings.map(([name, status, method, typeName, quantity], place) => {
    const time = at(-3 * place, `${17 - (place % 6)}:30`);
    const samples = all.slice(next, next + quantity).map((archive, i): ReviewedSample => {
      const chance = shuffle(place * 100 + i);
      // Every third sample has no reviews yet.
      const count = status === 1 || status === 6 || i % 3 === 2 ? 0 : 1 + (chance % 5);
      const reviews = Array.from({ length: count }, (_, n) =>
        reviewBy(colleagues[(i + n) % colleagues.length], method, chance >> n),
      );
      if (count > 0 && i % 4 === 1 && i % 7 !== 3)
        reviews.unshift(reviewBy(own, method, chance >> 2));
      return {
        id: id('reviewed sample', place, i),
        archive,
        judges: staff
          .filter(({ nickName }) => nickName !== archive.designName)
          // Some samples are left to the others.
          .filter((person) => person.id !== own.id || i % 7 !== 3)
          .map((person) => person.id),
        reviews,
      };
    });
    next += quantity;
    const { brandId, yearId, seasonId } = samples[0].archive;
    return {
      id: id('review meeting', place),
      name,
      code: `NS${dayOf(time).replaceAll('-', '')}${String(place + 1).padStart(3, '0')}`,
      status,
      internalAuditMethod: method,
      internalAuditTypeId: basicDataId('ProductIaType', typeName),
      internalAuditTypeName: typeName,
      productSource: place % 4 === 3 ? 2 : 1,
      productSourceDesc: place % 4 === 3 ? '款式档案' : '样衣档案',
      brandId,
      yearId,
      seasonId,
      quantity,
      // The platform sends no more than a card can show.
      productImgUrls: samples.flatMap(({ archive }) => archive.imgUrl || []).slice(0, 12),
      creationTime: time,
      auditTime: dayOf(time),
      auditorName: pick(['周敏', '林晓'], place),
      samples,
    };
  });
}

/** Reviews are taken while a meeting waits for them, and may still be changed once all are there. */
const mayReview = (meeting: ReviewMeeting, sample: ReviewedSample, user: User) =>
  [2, 8].includes(meeting.status) && sample.judges.includes(user.id);

const share = ({ reviews }: ReviewedSample) =>
  reviews.length > 0 ? reviews.reduce((sum, { result }) => sum + result, 0) / reviews.length : 0;

/** A sample as the lists of its meeting show it to somebody. */
export function sampleRow(meeting: ReviewMeeting, sample: ReviewedSample, user: User) {
  const { archive, reviews } = sample;
  const isReviewed = reviews.some((review) => review.userId === user.id);
  const isScored = meeting.internalAuditMethod === score;
  const passesQty = reviews.filter(({ result }) => result === 1).length;
  return {
    id: sample.id,
    productName: archive.sampleName,
    productCode: archive.sampleCode,
    productImgUrl: archive.imgUrl,
    score: isScored ? Math.round(share(sample) * 100) / 100 : null,
    passesQty: isScored ? null : passesQty,
    notPassesQty: isScored ? null : reviews.length - passesQty,
    isAllowComment: mayReview(meeting, sample, user),
    currentIsAudit: isReviewed,
    status: isReviewed ? 2 : 1,
    bandId: archive.bandId,
  } satisfies InternalAuditProductRow & { bandId: string };
}

const kinds = /(T恤|衬衫|针织衫|卫衣|西装外套|大衣|连衣裙|半身裙|长裤|短裤)$/;

export function sampleDetail(
  meeting: ReviewMeeting,
  sample: ReviewedSample,
  user: User,
): InternalAuditProductDetail {
  const { archive, reviews } = sample;
  const { files } = archiveDetail(archive);
  const skus = skusOfStyle({
    id: archive.id,
    code: archive.sampleCode ?? '',
    imgUrl: archive.imgUrl ?? '',
  });
  return {
    ...sampleRow(meeting, sample, user),
    productImgUrls: (files ?? [])
      .filter(({ objId }) => objId === archive.id)
      .map(({ externalUrl, filePath }) => `${externalUrl}${filePath}`),
    currentRanking:
      reviews.length > 0
        ? 1 + meeting.samples.filter((other) => share(other) > share(sample)).length
        : null,
    brandName: archive.brandName,
    productCategoryName: kinds.exec(archive.sampleName ?? '')?.[0],
    bandName: archive.bandName,
    yearName: archive.yearName,
    seasonName: archive.seasonName,
    genderName: archive.sex,
    seriesName: archive.seriesInfoName,
    designName: archive.designName,
    costPrice: archive.costPrice,
    tagPrice: archive.tagPrice,
    skuColorInfos: Object.fromEntries(skus.map((sku) => [sku.colorCode, sku.colorName])),
    skuSizeInfos: Object.fromEntries(skus.map((sku) => [sku.sizeCode, sku.sizeName])),
    internalAuditResults: reviews.map(({ userId: reviewerId, ...review }) => {
      const reviewer = staff.find((person) => person.id === reviewerId);
      return {
        ...review,
        internalAuditProductId: sample.id,
        internalAuditorInfo: { nickName: reviewer?.nickName, avatarUrl: reviewer?.headImgUrl },
        isAllowComment: reviewerId === user.id,
      };
    }),
  };
}

/** Somebody's own review with the number of all reviews. Without a review there is only that number. */
export function ownReview({ id: sampleId, reviews }: ReviewedSample, user: User) {
  const own = reviews.find((review) => review.userId === user.id);
  return {
    ...(own && { ...own, internalAuditProductId: sampleId }),
    internalAuditorCount: reviews.length,
  } satisfies OwnInternalAuditResult & { userId?: string };
}
