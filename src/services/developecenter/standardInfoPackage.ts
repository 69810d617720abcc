import type {
  PackageTechnologyCategory,
  PackageTechnologyImageDetail,
} from '@/services/oms/informationPackage';
import { pathQuery } from '@/services/operation';
import type { StoredFile } from '@/services/types';

/** The measurements of a garment, position by position. Styles and proofing orders have one. */
export type SizeInstructe = {
  /** The tolerance upwards differs from the one downwards. */
  isSplitTolerance?: boolean | null;
  sizeInstructeDatas?: SizeInstructeData[] | null;
};

export type SizeInstructeData = {
  measuringPosition?: string | null;
  measuringMethod?: string | null;
  errorRangePlus?: number | string | null;
  errorRangeMinus?: number | string | null;
  /** The step from one size to the next. */
  differentRange?: number | string | null;
  samplePlateValue?: number | string | null;
  instructeDataDetails?: InstructeDataDetail[] | null;
};

/** One position in one size, and in one washing state where the instruction tells them apart. */
export type InstructeDataDetail = {
  id: string;
  sizeId: string;
  sizeCode?: string | null;
  shapeName?: string | null;
  sizeData?: number | string | null;
  /** 1 before washing, 2 after. */
  washType?: number | null;
  sizeInstructeDataId: string;
};

export type SizeInstructeSize = { sizeId: string; sizeCode: string; sizeName: string };

/** Formatted texts are the JSON text of a list of paragraphs, or empty. */
export type TechnologyInstructe = {
  technologyMan?: string | null;
  technologyTime?: string | null;
  cuttingRequirements?: string | null;
  subsequentProcess?: string | null;
  acceptanceCriteria?: string | null;
  technologyInstructeCategories?: PackageTechnologyCategory[] | null;
  technologyInstructeImages?: TechnologyInstructeImage[] | null;
};

export type TechnologyInstructeImage = {
  imgFile?: StoredFile | null;
  technologyInstructeImageDetails?: PackageTechnologyImageDetail[] | null;
};

/** `linkId` leads to the sizes and to the process instruction. */
export type StyleSizeInstructe = SizeInstructe & { linkId?: string | null };

export type StyleBomLine = {
  mtTypeCode?: string | null;
  mtTypeName?: string | null;
  useTypeId?: string | null;
  /** The width of the fabric. */
  range?: number | string | null;
  loss?: number | string | null;
};

export const getStandardInfoPackageSizeInstructeByProductIdProductId = pathQuery<
  'productId',
  StyleSizeInstructe
>('GET', '/api/developecenter/standard-info-package/size-instructe-by-product-id/<productId>');
export const getStandardInfoPackageSizeInstructeSizesLinkId = pathQuery<
  'linkId',
  SizeInstructeSize[]
>('GET', '/api/developecenter/standard-info-package/size-instructe-sizes/<linkId>');
export const getStandardInfoPackageIdTechnologyInstructeByLinkId = pathQuery<
  'id',
  TechnologyInstructe
>('GET', '/api/developecenter/standard-info-package/<id>/technology-instructe-by-link-id');
export const getStandardInfoPackageBomTreeByProductIdProductId = pathQuery<
  'productId',
  { treeList?: StyleBomLine[] | null }
>('GET', '/api/developecenter/standard-info-package/bom-tree-by-product-id/<productId>');
