import type { SampleQcOrder } from '@/services/developecenter/researchArchive';
import type { SizeInstructe } from '@/services/developecenter/standardInfoPackage';
import type {
  PreProductSampleQcOrder,
  QcInstructionFlags,
} from '@/services/productordercenter/preProductSampleQc';
import type { QcOrder, QcSizeValue } from '@/services/productordercenter/productQc';

import type { Data } from '../platform';
import { basicDataId } from './basicData';
import { storedPicture } from './files';
import { sizeInstruction } from './instructions';
import { agencies, suppliers } from './partners';
import { brand, people, type User } from './people';
import { advice, formerInspector, judgedItems } from './productQc';
import { proofingOrders, writtenOrderOf } from './proofingOrders';
import { skusOf } from './proofingSkus';
import { isTaken, linesOf, ordersOf } from './purchaseOrders';
import { originOf } from './sampleArchives';
import { at, id, pick, shuffle } from './sample';
import { hardStyles } from './styles';

const count = 120;

/** The place of a check whose style has 60 SKUs, and which can still be changed. */
const widest = 8;
export const widestPrenatalCheckId = id('qc', 'CQYZJ', widest);

/** The brand's checks, which nobody else sees. */
export const prenatalQcOrdersOf = (data: Data, { tenant }: User) =>
  tenant === brand ? data(prenatalQcOrders) : [];
export const sampleQcOrdersOf = (data: Data, { tenant }: User) =>
  tenant === brand ? data(sampleQcOrders) : [];

/** Of pre-production samples, from purchase orders. Every ninth comes from elsewhere. */
export function prenatalQcOrders(data: Data): PreProductSampleQcOrder[] {
  const staff = people().find(({ tenant }) => tenant === brand)!;
  const lines = linesOf(ordersOf(data, staff).filter(isTaken));
  const widestLine = lines.find(({ line }) => line.style.code === hardStyles.manySkus)!;
  return Array.from({ length: count }, (_, i) => {
    const { order, line } = i === widest ? widestLine : pick(lines, i * 4);
    const { style } = line;
    const check = headOf('CQYZJ', i, style.imgUrl);
    const isOther = i % 9 === 5;
    const written = writtenOrderOf(data, style.id);
    return {
      ...check,
      ...supplierFields(i % 9 === 5 && i % 2 ? null : order.supplier.id),
      originType: isOther ? 4 : 1,
      originTypeName: isOther ? '其他' : '采购单',
      purchaseOrderId: isOther ? null : order.id,
      purchaseOrderCode: isOther ? null : order.code,
      orderTypeName: isOther ? null : order.typeName,
      productId: style.id,
      qcSkus: line.skus.slice(0, 2 + (i % 6)).map(({ sku }, place) => ({
        id: id('qc sku', check.id, place),
        skuId: sku.id,
        productColorCode: sku.colorCode,
        productSizeCode: sku.sizeCode,
        productShapeCode: sku.shapeCode,
        ...inspected(i, place),
      })),
      qcSizes: i % 3 === 1 ? [] : measured(check.id, written && sizeInstruction(written)),
    };
  });
}

/** Of designed samples, from audited proofing orders. */
export function sampleQcOrders(data: Data): SampleQcOrder[] {
  const orders = data(proofingOrders).filter(({ auditState }) => auditState === 3);
  return Array.from({ length: count }, (_, i) => {
    const order = pick(orders, i * 3);
    const check = headOf('YYZJ', i, order.imgUrl ?? '');
    const isOther = i % 9 === 5;
    return {
      ...check,
      ...supplierFields(i % 8 === 6 ? null : originOf({ id: order.raId }).supplierId),
      originType: isOther ? 2 : 1,
      originTypeName: isOther ? '其他' : '打样需求',
      proofingOrderId: isOther ? null : order.id,
      proofingOrderCode: isOther ? null : order.proofingCode,
      templateTypeName: isOther ? null : order.templateType,
      researchArchiveId: order.raId,
      qcSkus: skusOf(order).map((sku, place) => ({
        id: id('qc sku', check.id, place),
        skuId: sku.raSkuId,
        colorCode: sku.colorCode,
        sizeCode: sku.sizeCode,
        shapeCode: sku.shapeCode,
        ...inspected(i, place),
      })),
      qcSizes: i % 3 === 1 ? [] : measured(check.id, sizeInstruction(order)),
    };
  });
}

export function supplierFields(supplierId: string | null | undefined) {
  const supplier = suppliers().find((one) => one.id === supplierId);
  return {
    supplierId: supplier?.id ?? null,
    supplierCode: supplier?.supplierCode ?? null,
    supplierName: supplier?.supplierName ?? null,
  };
}

/** Two a day, the newest first. */
function headOf(prefix: string, i: number, imgUrl: string): QcOrder & QcInstructionFlags {
  const chance = shuffle(i + prefix.length);
  const time = at(-1 - (i >> 1), i % 2 ? '10:20' : '15:40');
  // The first ones are still to be audited, and not all of them have their result.
  const status = i < 12 ? pick([1, 1, 1, 3, 2, 4], i) : pick([3, 3, 1, 3, 4, 3, 3, 2], chance);
  const result = status === 3 || i % 4 !== 2 ? pick(['已通过', '已通过', '未通过'], i) : null;
  const agency = i % 5 === 0 ? pick(agencies(), i / 5) : undefined;
  const checkId = id('qc', prefix, i);
  return {
    id: checkId,
    code: `${prefix}${time.slice(2, 10).replaceAll('-', '')}${String(2 - (i % 2)).padStart(3, '0')}`,
    status,
    originType: 1,
    qcDate: time,
    qcSupplierId: agency?.id ?? null,
    qcSupplierCode: agency?.supplierCode ?? null,
    qcSupplierName: agency?.supplierName ?? null,
    qcManName:
      i % 7 === 6 ? null : i % 10 === 3 ? formerInspector.nickName : pick(['沈佳', '高远'], i),
    qcStageName: pick(['首件检验', '中期检验', '尾期检验'], i),
    remark: i % 4 === 1 ? '对照封样检查，色差以灯箱下为准。' : null,
    bOMQualified: i % 3 !== 1,
    cuttingRequirementQualified: i % 2 === 0,
    subsequentProcessQualified: i % 5 !== 2,
    otherTechnologyQualified: i % 4 !== 3,
    qcQualities: judgedItems(chance % 5, chance).map((item, place) => ({
      id: id('qc quality', checkId, place),
      ...item,
    })),
    qcResultId: result && basicDataId('QcResult', result),
    qcResultName: result,
    suggest: pick(
      [
        advice('领口有轻微起皱，重新整烫后复检。', '下摆卷边宽窄不一，大货前须改正。'),
        null,
        '后道请注意修净线头。',
        advice(''),
      ],
      i,
    ),
    attachmentFileList:
      i % 3 === 1
        ? []
        : ['正面.svg', '领口.svg'].map((fileName) =>
            storedPicture(checkId, imgUrl || '/pictures/banner-1.svg', fileName),
          ),
    creatorName: '沈佳',
    creationTime: time,
    lastModifierName: i % 2 ? null : '高远',
    lastModificationTime: i % 2 ? null : at(-(i >> 1), '09:05'),
  };
}

/** How many pieces of an SKU were inspected and passed. Of some SKUs none was inspected. */
function inspected(i: number, place: number) {
  const qcQuantity = place % 5 === 4 ? 0 : 1 + ((i + place) % 3);
  return {
    qcQuantity,
    qualifiedQuantity: qcQuantity && qcQuantity - ((i + place) % 4 === 1 ? 1 : 0),
  };
}

/** The first two sizes of each position. */
const measured = (checkId: string, instruction: SizeInstructe | undefined): QcSizeValue[] =>
  (instruction?.sizeInstructeDatas ?? []).flatMap(({ instructeDataDetails }, place) =>
    (instructeDataDetails ?? []).slice(0, 2).map((detail) => ({
      id: detail.id,
      preProductSampleQcId: checkId,
      sizeDetailId: detail.sizeInstructeDataId,
      measuredValue: Number(detail.sizeData ?? 60) + place * 0.5,
      sizeData: detail.sizeData,
    })),
  );
