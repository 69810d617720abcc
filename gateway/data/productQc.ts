import type {
  ProductQcOrder,
  QcQualityItem,
  QcSkuLine,
} from '@/services/productordercenter/productQc';

import type { Data } from '../platform';
import { basicData, basicDataId } from './basicData';
import { storedPicture } from './files';
import { sizeInstruction } from './instructions';
import { agencies } from './partners';
import { brand, people, userId, type User } from './people';
import { writtenOrderOf } from './proofingOrders';
import { isTaken, linesOf, ordersOf, type OrderedSku } from './purchaseOrders';
import { at, id, pick, shuffle } from './sample';
import { hardStyles } from './styles';

/** The brand's checks of finished products, which nobody else sees. */
export const productQcOrdersOf = (data: Data, { tenant }: User): ProductQcOrder[] =>
  tenant === brand ? data(productQcOrders) : [];

export const modeNames: Record<number, string> = { 1: '项目模式', 2: '次点模式' };

export const advice = (...texts: string[]): string =>
  JSON.stringify(texts.map((text) => ({ type: 'paragraph', children: [{ text }] })));

/** An inspector who has left the company since. */
export const formerInspector = { id: id('user', 'former inspector'), nickName: '钱程' };

/** The place of a check that has a line for each of 60 SKUs, and can still be changed. */
const widest = 8;
export const widestCheckId = id('product qc', widest);

/** Two a day, the newest first. Each inspects one style of a purchase order, some a style without one. */
export function productQcOrders(data: Data): ProductQcOrder[] {
  const staff = people().filter(({ tenant }) => tenant === brand);
  const lines = linesOf(ordersOf(data, staff[0]).filter(isTaken));
  const widestLine = lines.find(({ line }) => line.style.code === hardStyles.manySkus)!;
  const inspectors = ['沈佳', '高远'].map((nickName) => ({
    id: userId(brand, nickName),
    nickName,
  }));
  return Array.from({ length: 300 }, (_, i) => {
    const chance = shuffle(i + 7);
    const { order, line } = i === widest ? widestLine : pick(lines, i * 3);
    const { style } = line;
    const checkId = id('product qc', i);
    const time = at(-1 - (i >> 1), i % 2 ? '10:20' : '15:40');
    // The first ones are still to be audited, and not all of them have their result.
    const status = i < 12 ? pick([1, 1, 1, 3, 2, 4], i) : pick([3, 3, 1, 3, 4, 3, 3, 2], chance);
    const result = status === 3 || i % 4 !== 2 ? pick(['已通过', '已通过', '未通过'], i) : null;
    const isOther = i % 9 === 5;
    const dimension = 1 + (i % 3);
    const mode = 1 + ((i >> 1) % 2);
    const inspector = i % 10 === 3 ? formerInspector : pick(inspectors, i);
    const agency = i % 5 === 0 ? pick(agencies(), i / 5) : undefined;
    const stage = pick(['首件检验', '中期检验', '尾期检验'], i);
    return {
      id: checkId,
      code: `CPZJ${time.slice(2, 10).replaceAll('-', '')}${String(2 - (i % 2)).padStart(3, '0')}`,
      status,
      originType: isOther ? 4 : 1,
      originTypeName: isOther ? '其他' : '采购单',
      originOrderId: isOther ? null : order.id,
      originOrderCode: isOther ? null : order.code,
      orderTypeName: isOther ? null : order.typeName,
      productId: style.id,
      supplierId: order.supplier.id,
      supplierCode: order.supplier.supplierCode,
      supplierName: order.supplier.supplierName,
      qcDate: time,
      qcStageId: basicDataId('QcStage', stage),
      qcStageName: stage,
      qcSupplierId: agency?.id ?? null,
      qcSupplierCode: agency?.supplierCode ?? null,
      qcSupplierName: agency?.supplierName ?? null,
      qcManId: i % 7 === 6 ? null : inspector.id,
      qcManName: i % 7 === 6 ? null : inspector.nickName,
      remark: i % 4 === 1 ? '抽检数量按 AQL 2.5 执行，外箱已拆封。' : null,
      productQcType: i % 5 === 2 ? 1 : 2,
      productQcDimension: dimension,
      productQcMode: mode,
      qcSkus: quantities(style.id, line.skus, dimension, chance).map((inspected, place) => ({
        id: id('qc sku', checkId, place),
        ...inspected,
      })),
      qcQualities: qualityItems(mode, chance).map((item, place) => ({
        id: id('qc quality', checkId, place),
        productQcId: checkId,
        ...item,
      })),
      qcSizes: i % 3 === 0 ? measuredSizes(data, style.id) : [],
      qcResultId: result && basicDataId('QcResult', result),
      qcResultName: result,
      suggest: pick(
        [
          advice('领口有轻微起皱，重新整烫后复检。', '个别吊牌尺码贴错，须全部核对。'),
          null,
          advice(''),
          '后道请注意修净线头。',
        ],
        i,
      ),
      attachmentFileList:
        i % 3 === 1
          ? []
          : ['领口.svg', '吊牌.svg'].map((fileName) =>
              storedPicture(checkId, style.imgUrl || '/pictures/banner-1.svg', fileName),
            ),
      creatorName: '沈佳',
      creationTime: time,
      lastModifierName: i % 2 ? null : '高远',
      lastModificationTime: i % 2 ? null : at(-(i >> 1), '09:05'),
    };
  });
}

/** What was inspected: of the style, of each colour or of each SKU. Some were left out. */
function quantities(
  productId: string,
  skus: OrderedSku[],
  dimension: number,
  chance: number,
): QcSkuLine[] {
  const inspect = (ordered: number, place: number) => {
    const qcQuantity = place % 5 === 4 ? 0 : Math.ceil(ordered / 5);
    const unqualifiedQuantity = Math.floor((qcQuantity * (chance % 4)) / 20);
    return {
      qcQuantity,
      qualifiedQuantity: qcQuantity - unqualifiedQuantity,
      unqualifiedQuantity,
    };
  };
  const total = (rows: OrderedSku[]) => rows.reduce((sum, { ordered }) => sum + ordered, 0);
  if (dimension === 3) {
    return skus.map(({ sku, ordered }, place) => ({
      productId,
      skuId: sku.id,
      ...inspect(ordered, place),
    }));
  }
  if (dimension === 2) {
    return [...new Set(skus.map(({ sku }) => sku.colorCode))].map((skcCode, place) => ({
      productId,
      skcCode,
      ...inspect(total(skus.filter(({ sku }) => sku.colorCode === skcCode)), place),
    }));
  }
  return [{ productId, ...inspect(total(skus) || 50, 0) }];
}

/** Quality items of the dictionary, as somebody has judged them. */
export function judgedItems(length: number, chance: number): QcQualityItem[] {
  const groups = basicData().filter(({ basicDataGroupCodeName }) => {
    return basicDataGroupCodeName === 'QcProjectGroup';
  });
  return Array.from({ length }, (_, place) => {
    const group = pick(groups, place);
    const { attachedBasicData: item } = pick(group.attachedBasicData ?? [], chance >> place);
    const isQualified = (chance >> place) % 3 !== 0;
    return {
      qcProjectGroupId: group.id,
      qcProjectGroupName: group.basicDataName,
      qcProjectId: item.id,
      qcProjectName: item.basicDataName,
      qcQualifiedStatus: isQualified ? 1 : 2,
      qcQualifiedStatusName: isQualified ? '合格' : '不合格',
      remark: place === 1 ? '按封样核对' : null,
    };
  });
}

const qualityItems = (mode: number, chance: number): QcQualityItem[] =>
  judgedItems(1 + (chance % 4), chance).map((item, place) => {
    const isQualified = item.qcQualifiedStatus === 1;
    return {
      ...item,
      ...(mode === 1
        ? { unqualifiedQuantity: isQualified ? 0 : 1 + place, sampleQuantity: 20 }
        : { bigBadPoint: isQualified ? 0 : 1, smallBadPoint: place * 2, opinion: '返工后复检' }),
    };
  });

/** One of each position was measured elsewhere. */
const measuredSizes = (data: Data, productId: string): ProductQcOrder['qcSizes'] => {
  const written = writtenOrderOf(data, productId);
  const positions = (written && sizeInstruction(written).sizeInstructeDatas) ?? [];
  return positions.flatMap(({ instructeDataDetails }, place) =>
    (instructeDataDetails ?? []).slice(0, 1).map((detail) => ({
      id: detail.id,
      sizeDetailId: detail.sizeInstructeDataId,
      preProductSampleQcId: null,
      measuredValue: Number(detail.sizeData ?? 60) + place * 0.5,
    })),
  );
};
