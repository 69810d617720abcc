import { jsonBody, query } from '@/services/operation';

/** One style of one purchase order. */
export type PackageQuery = { purchaseOrderCode: string; productCode: string };

export type PackageAttachments = {
  packageAttachments?: { url: string; fileName: string | null }[] | null;
  patternAttachmentRemark?: string | null;
};

export type PackageBaseInfo = {
  productImages?: { url: string }[] | null;
  productName: string | null;
  productCode: string | null;
  categoryName: string | null;
  brandName: string | null;
  season: string | null;
  band: string | null;
  followMan: string | null;
  sex: string | null;
  unit: string | null;
  supplier: string | null;
  supplierCode: string | null;
  source: string | null;
  year: string | number | null;
  designer: string | null;
  marketTime: string | null;
  supplierGoodNo: string | null;
};

/** A colour of the garment and the colour of the material that goes with it. */
export type MaterialColor = {
  linkColorCode: string | null;
  linkColorName: string | null;
  mtColorCode: string | null;
  mtColorName: string | null;
};

/** How much of the material a size of the garment takes. */
export type MaterialAmount = {
  linkSizeName: string | null;
  linkShapeName: string | null;
  mtSpecName: string | null;
  amount: number | null;
};

export type PackageMaterialLine = {
  id: string;
  mtCode: string;
  mtName: string;
  imgUrl: string | null;
  mtTypeCode: string | null;
  mtTypeName: string | null;
  purchaseTypeName: string | null;
  usePosition: string | null;
  unitName: string | null;
  /** The width in centimetres. */
  range: number | string | null;
  /** In grams for a square metre. */
  gramWeight: number | string | null;
  supplierCode: string | null;
  supplierName: string | null;
  materailBomColors?: MaterialColor[] | null;
  materailBomSpecSizeShapes?: MaterialAmount[] | null;
};

export type PackageSpecialProcessLine = {
  id?: string | null;
  technologyName: string | null;
  supplierCode: string | null;
  supplierName: string | null;
  imgUrl: string | null;
  /** Where on the garment. */
  position: string | null;
  taxPrice: number | string | null;
  qty: number | null;
  magnification: number | null;
  additionalCost: number | string | null;
  money: number | null;
  remark: string | null;
};

export type PackageSpecialProcess = {
  totalCost?: number | null;
  pureCost?: number | null;
  magnification?: number | null;
  packageProofingOrderSpecialProcessDetails?: PackageSpecialProcessLine[] | null;
};

type Measure = number | string | null;

export type PackageSizeValue = {
  sizeId: string;
  sizeCode: string | null;
  sizeName: string | null;
  sizeData: Measure;
  /** 1 before washing, 2 after. */
  washType: number;
};

export type PackageMeasuringRow = {
  measuringPosition: string | null;
  errorRangeMinus: Measure;
  /** The step from one size to the next. */
  differentRange: Measure;
  samplePlateValue: Measure;
  instructeDataDetails?: PackageSizeValue[] | null;
};

export type PackageSizeInstruction = {
  gradingManUser: string | null;
  gradingTime: string | null;
  patternMan: string | null;
  /** A value of the enumeration "SizeInstructeMeasurementUnitEnum". */
  measurementUnit: number | null;
  /** The wash types that have values: 1 before washing, 2 after. */
  selectedWashType?: number[] | null;
  sizeInstructeDatas?: PackageMeasuringRow[] | null;
  attachments?: { url: string }[] | null;
};

/** A JSON text with a list of rich-text paragraphs. */
type RichText = string | null;

export type PackageTechnologyCategory = {
  seq: number | string;
  technologyCategory: string | null;
  technologyDescription?: RichText;
};

export type PackageTechnologyImageDetail = {
  seq: number | string;
  id?: string | null;
  /** The marked point, for a picture of 208 by 208. */
  imageX: number;
  imageY: number;
  /** A JSON text too, but of an object that has the paragraphs in `desc`. */
  technologyDescription?: string | null;
};

export type PackageTechnologyImage = {
  imgUrl: string;
  technologyInstructeImageDetails?: PackageTechnologyImageDetail[] | null;
};

export type PackageTechnologyInstruction = {
  cuttingRequirements?: RichText;
  subsequentProcess?: RichText;
  acceptanceCriteria?: RichText;
  technologyInstructeCategories?: PackageTechnologyCategory[] | null;
  technologyInstructeImages?: PackageTechnologyImage[] | null;
  attachments?: { url: string }[] | null;
};

export const getInformationPackageAttachment = query<PackageQuery, PackageAttachments>(
  'GET',
  '/api/oms/information-package/attachment',
  { oms: true },
);
export const getInformationPackageBaseInfo = query<PackageQuery, PackageBaseInfo>(
  'GET',
  '/api/oms/information-package/base-info',
  { oms: true },
);
export const getInformationPackagePackageMaterailBom = query<PackageQuery, PackageMaterialLine[]>(
  'GET',
  '/api/oms/information-package/package-materail-bom',
  { oms: true },
);
export const getInformationPackageProofingOrderSpecialProcess = query<
  PackageQuery,
  PackageSpecialProcess
>('GET', '/api/oms/information-package/proofing-order-special-process', { oms: true });
export const getInformationPackageSizeInstructe = query<PackageQuery, PackageSizeInstruction>(
  'GET',
  '/api/oms/information-package/size-instructe',
  { oms: true },
);
export const getInformationPackageTechnologyInstructe = query<
  PackageQuery,
  PackageTechnologyInstruction
>('GET', '/api/oms/information-package/technology-instructe', { oms: true });
export const postInformationPackageAttachment = jsonBody(
  '/api/oms/information-package/attachment',
  { oms: true },
);
export const postInformationPackageBaseInfo = jsonBody('/api/oms/information-package/base-info', {
  oms: true,
});
export const postInformationPackagePackageMaterailBom = jsonBody(
  '/api/oms/information-package/package-materail-bom',
  { oms: true },
);
export const postInformationPackageProofingOrderSpecialProcess = jsonBody(
  '/api/oms/information-package/proofing-order-special-process',
  { oms: true },
);
export const postInformationPackagePullInformationPackage = query(
  'POST',
  '/api/oms/information-package/pull-information-package',
  { oms: true },
);
export const postInformationPackageSizeInstructe = jsonBody(
  '/api/oms/information-package/size-instructe',
  { oms: true },
);
export const postInformationPackageTechnologyInstructe = jsonBody(
  '/api/oms/information-package/technology-instructe',
  { oms: true },
);
