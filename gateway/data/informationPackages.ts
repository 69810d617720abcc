import type {
  PackageAttachments,
  PackageBaseInfo,
  PackageMaterialLine,
  PackageSizeInstruction,
  PackageSpecialProcess,
  PackageTechnologyInstruction,
} from '@/services/oms/informationPackage';
import type { StoredFile } from '@/services/types';

import type { Data } from '../platform';
import { specialProcesses } from './costs';
import { drawingsOf, processInstruction, sizeInstruction, sizesOf } from './instructions';
import { bomOf } from './orderMaterials';
import { suppliers } from './partners';
import { brand, maker } from './people';
import { proofingOrders, writtenOrderOf } from './proofingOrders';
import type { OrderedStyle } from './purchaseOrders';
import { at } from './sample';
import { hardStyles } from './styles';

// What the brand has written for the samples of a style, as its makers get it.

const textOf = ({ externalUrl, filePath }: StoredFile) => `${externalUrl}${filePath}`;

/**
 * The proofing order whose texts the maker gets. A style that was never sampled gets those of another one. Of the
 * `hardStyles`, `bare` has no texts and `signs` has all of them.
 */
function orderOf(data: Data, { style }: OrderedStyle) {
  if (style.code === hardStyles.bare) return undefined;
  const audited = data(proofingOrders).filter(({ auditState }) => auditState === 3);
  const full = audited.find(
    (order) =>
      specialProcesses(order).specialProcessList?.length && drawingsOf(order).files?.length,
  );
  return style.code === hardStyles.signs ? full : (writtenOrderOf(data, style.id) ?? full);
}

export function baseInfoOf(data: Data, { style }: OrderedStyle): PackageBaseInfo {
  const isBare = style.code === hardStyles.bare;
  return {
    productImages: style.imgUrl ? [{ url: style.imgUrl }, { url: '/pictures/banner-1.svg' }] : null,
    productName: style.name,
    productCode: style.code,
    categoryName: /[裤裙]$/.test(style.name) ? '下装' : '上装',
    brandName: isBare ? null : brand.name,
    season: isBare ? null : '春夏',
    band: isBare ? null : '第二波',
    followMan: isBare ? null : '林晓',
    sex: isBare ? null : '女',
    unit: '件',
    supplier: isBare ? null : maker.name,
    supplierCode:
      suppliers().find(({ supplierName }) => supplierName === maker.name)?.supplierCode ?? null,
    source: isBare ? null : '自主设计',
    year: 2027,
    designer: style.designer,
    marketTime: isBare ? null : at(60),
    supplierGoodNo: null,
  };
}

export function attachmentsOf(data: Data, line: OrderedStyle): PackageAttachments {
  const order = orderOf(data, line);
  if (!order) return { packageAttachments: null, patternAttachmentRemark: null };
  const { files, patternAttachmentRemark } = drawingsOf(order);
  return {
    packageAttachments: files?.map((file) => ({ url: textOf(file), fileName: file.fileName })),
    patternAttachmentRemark,
  };
}

export function sizesOfPackage(data: Data, line: OrderedStyle): PackageSizeInstruction | null {
  const order = orderOf(data, line);
  if (!order) return null;
  const instruction = sizeInstruction(order);
  return {
    gradingManUser: instruction.gradingMan ?? null,
    gradingTime: instruction.gradingTime ?? null,
    patternMan: instruction.patternMan ?? null,
    measurementUnit: instruction.measurementUnit ?? null,
    selectedWashType: instruction.selectedWashType,
    sizeInstructeDatas: instruction.sizeInstructeDatas?.map((position) => ({
      measuringPosition: position.measuringPosition ?? null,
      errorRangeMinus: position.errorRangeMinus ?? null,
      differentRange: position.differentRange ?? null,
      samplePlateValue: position.samplePlateValue ?? null,
      instructeDataDetails: sizesOf().flatMap(({ sizeId, sizeCode = null, sizeName = null }) =>
        (position.instructeDataDetails ?? [])
          .filter((detail) => detail.sizeId === sizeId)
          .map(({ sizeData = null, washType }) => ({
            sizeId,
            sizeCode,
            sizeName,
            sizeData,
            washType: washType ?? 1,
          })),
      ),
    })),
    attachments: instruction.files?.map((file) => ({ url: textOf(file) })),
  };
}

export function technologyOf(data: Data, line: OrderedStyle): PackageTechnologyInstruction | null {
  const order = orderOf(data, line);
  if (!order) return null;
  const instruction = processInstruction(order);
  // One text was cut off where it is stored.
  const isBroken = line.style.code === hardStyles.numberedColors;
  return {
    cuttingRequirements: isBroken
      ? '[{"type":"paragraph","children":[{"text":"按封样裁剪'
      : instruction.cuttingRequirements,
    subsequentProcess: instruction.subsequentProcess,
    acceptanceCriteria: instruction.acceptanceCriteria,
    technologyInstructeCategories: instruction.technologyInstructeCategories,
    technologyInstructeImages: instruction.technologyInstructeImages?.map((image) => ({
      imgUrl: image.imgFile ? textOf(image.imgFile) : '',
      technologyInstructeImageDetails: image.technologyInstructeImageDetails,
    })),
    attachments: instruction.technologyInstructeAttachmentRegions?.flatMap(({ files }) =>
      (files ?? []).map((file) => ({ url: textOf(file) })),
    ),
  };
}

export function materialsOf(data: Data, line: OrderedStyle): PackageMaterialLine[] {
  const order = orderOf(data, line);
  const bill = (order ? bomOf(data, order) : []).map((material): PackageMaterialLine => ({
    id: material.id,
    mtCode: material.mtCode,
    mtName: material.mtName,
    imgUrl: material.mtImageUrl ?? null,
    mtTypeCode: material.mtTypeId,
    mtTypeName: material.mtTypeName,
    purchaseTypeName: material.purchaseTypeName ?? null,
    usePosition: material.usePosition ?? null,
    unitName: material.unitName ?? null,
    range: material.range ?? null,
    gramWeight: material.gramWeight ?? null,
    supplierCode: material.supplierCode ?? null,
    supplierName: material.supplierName ?? null,
    materailBomColors: material.colorGroups,
    materailBomSpecSizeShapes: material.specSizeShapeGroups,
  }));
  if (line.style.code !== hardStyles.manySkus || bill.length === 0) return bill;
  return Array.from({ length: 300 }, (_, i) => {
    const material = bill[i % bill.length];
    return { ...material, id: `${material.id}-${i}`, mtCode: `${material.mtCode}-${i + 1}` };
  });
}

export function techniquesOf(data: Data, line: OrderedStyle): PackageSpecialProcess | null {
  const order = orderOf(data, line);
  if (!order) return null;
  const { specialProcessList, totalCost, pureCost, magnification } = specialProcesses(order);
  const numberOf = (amount: typeof totalCost) => (amount ? Number(amount) : null);
  return {
    totalCost: numberOf(totalCost),
    pureCost: numberOf(pureCost),
    magnification: numberOf(magnification),
    packageProofingOrderSpecialProcessDetails: specialProcessList?.map((technique) => ({
      id: technique.id,
      technologyName: technique.technologyName ?? null,
      supplierCode: technique.supplierCode ?? null,
      supplierName: technique.supplierName ?? null,
      imgUrl: technique.imageUrl ?? null,
      position: technique.position ?? null,
      taxPrice: technique.taxPrice ?? null,
      qty: numberOf(technique.qty),
      magnification: numberOf(technique.magnification),
      additionalCost: technique.additionalCost ?? null,
      money: numberOf(technique.money),
      remark: technique.remark ?? null,
    })),
  };
}
