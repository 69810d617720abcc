import type { MaterialAmount, MaterialColor } from '@/services/oms/informationPackage';
import { jsonBody, pathQuery, query } from '@/services/operation';
import type { PagedQuery, PagedResult, StoredFile } from '@/services/types';
import type { ApiResponse } from '@/utils/request';

import type { SizeInstructe, SizeInstructeSize, TechnologyInstructe } from './standardInfoPackage';

type OrderId = { proofingOrderId: string };
type OrderIds = { proofingOrderIds: string[] };

/** Some amounts arrive as numeric texts. */
type Amount = number | string | null;

export type ProofingOrderListItem = {
  id: string;
  /** The archive of the sample. */
  raId: string;
  proofingCode: string;
  templateType?: string | null;
  supplierId?: string | null;
  sampleCode?: string | null;
  sampleName?: string | null;
  imgUrl?: string | null;
  designer?: string | null;
  creationTime: string;
  /** 0 to 17, from "not started" to "voided". */
  proofingState?: number | null;
  proofingStateValue?: string | null;
  /** 0 not audited, 2 under review, 3 audited, 4 rejected, 7 voided. */
  auditState: number;
};

export type ProofingOrderBasicData = {
  id: string;
  proofingOrder: ProofingOrder;
  basicData?: ProofedSample | null;
  qtys?: ProofingSku[] | null;
  templateRecords?: TemplateRecord[] | null;
};

export type ProofingOrder = {
  proofingCode: string;
  /** 0 not audited, 2 under review, 3 audited, 4 rejected, 7 voided. */
  auditState: number;
  isUrgent?: boolean | null;
  proofingModeId?: string | null;
  proofingModeName?: string | null;
  templateTypeId?: string | null;
  templateTypeName?: string | null;
  supplierCode?: string | null;
  supplierName?: string | null;
  fabricDemandTime?: string | null;
  ingredientsDemandTime?: string | null;
  sampleDemandTime?: string | null;
  sampleDeliveryTime?: string | null;
  revisionReason?: string | null;
  productRequire?: string | null;
  materialRequire?: string | null;
  templatemakeRequire?: string | null;
  technologyRequire?: string | null;
  remark?: string | null;
};

/** The archive of the sample. Many fields have shorter names here than in `ResearchArchiveRecord`. */
export type ProofedSample = {
  id: string;
  image?: StoredFile | null;
  sampleName?: string | null;
  sampleCode?: string | null;
  source?: string | null;
  brand?: string | null;
  category?: string | null;
  year?: string | null;
  season?: string | null;
  band?: string | null;
  designGroup?: string | null;
  designer?: string | null;
  followMan?: string | null;
  sex?: string | null;
  unit?: string | null;
  /** "0001-01-01T00:00:00Z" stands for no date. */
  marketTime?: string | null;
  supplierCode?: string | null;
  supplierName?: string | null;
  supplierArtNo?: string | null;
  remark?: string | null;
};

export type ProofingSku = {
  id: string;
  /** The SKU in the archive of the sample. */
  raSkuId: string;
  skuCode?: string | null;
  colorId: string;
  colorCode?: string | null;
  colorName?: string | null;
  sizeCode?: string | null;
  sizeName?: string | null;
  shapeCode?: string | null;
  shapeName?: string | null;
  imageUrl?: string | null;
  qty?: number | null;
};

export type TemplateRecord = {
  templateType?: string | null;
  status?: string | null;
  time?: string | null;
};

export const postProofingOrderPageList = jsonBody<PagedQuery, PagedResult<ProofingOrderListItem>>(
  '/api/developecenter/proofing-order/page-list',
);
export const postProofingOrderBasicData = jsonBody<
  OrderId & { researchArchiveId?: string },
  ProofingOrderBasicData
>('/api/developecenter/proofing-order/basic-data');
/** Where the sample has no valid order, the id consists of zeros. */
export const postProofingOrderGetLatestValidProofingOrder = jsonBody<
  { researchArchiveId: string },
  ProofingOrderBasicData
>('/api/developecenter/proofing-order/get-latest-valid-proofing-order');

export type SkuQty = {
  colorName?: string | null;
  sizeName?: string | null;
  shapeName?: string | null;
  qty: number | string;
};

/** What one person makes or delivers. */
export type AssignSample = { linkId: string; orders: (OrderId & { skuQtys: SkuQty[] })[] };

export type AssignedSample = AssignSample & { linkName: string };

export type SaveAssignRequest = OrderIds & {
  /** 0 materials, 1 pattern, 2 marker, 3 paper pattern, 4 cutting, 5 sewing of the sample. */
  assignGroup: number;
  assignTime: string;
  linkIds: string[];
  /** Empty unless several people share the work. */
  assignSamples: AssignSample[];
};

export type SaveDeliverRequest = OrderIds & {
  /** The group whose work is delivered, numbered as for the assignment. */
  deliverType: number;
  deliverTime: string;
  deliverSamples: AssignSample[];
};

/** The codes of those orders that nobody is assigned to. */
export const postProofingOrderGetNoAssingOrderCode = jsonBody<OrderIds, string[]>(
  '/api/developecenter/proofing-order/get-no-assing-order-code',
);
export const postProofingOrderGetAssignInfoByOrderIds = jsonBody<
  OrderIds,
  { skuQtys?: SkuQty[] | null }[]
>('/api/developecenter/proofing-order/get-assign-info-by-order-ids');
export const postProofingOrderSaveAssign = jsonBody<SaveAssignRequest, ApiResponse>(
  '/api/developecenter/proofing-order/save-assign',
  { does: '指派' },
);
export const postProofingOrderGetAssignSampleDetail = jsonBody<OrderIds, AssignedSample[]>(
  '/api/developecenter/proofing-order/get-assign-sample-detail',
);
export const postProofingOrderSaveDeliver = jsonBody<SaveDeliverRequest, ApiResponse>(
  '/api/developecenter/proofing-order/save-deliver',
  { does: '交付' },
);

export type ProofingBomLine = {
  id: string;
  mtCode: string;
  mtName: string;
  mtImageUrl?: string | null;
  mtTypeId: string;
  mtTypeName: string;
  purchaseTypeName?: string | null;
  usePosition?: string | null;
  unitName?: string | null;
  /** The width of the fabric in centimetres. */
  range?: number | null;
  /** In grams per square metre. */
  gramWeight?: number | null;
  supplierCode?: string | null;
  supplierName?: string | null;
  colorGroups?: (MaterialColor & { id: string })[] | null;
  specSizeShapeGroups?: (MaterialAmount & { id: string })[] | null;
};

export type MaterialDevLine = {
  mtId: string;
  mtCode: string;
  mtName: string;
  isMain?: boolean | null;
  /** 1 audited. */
  auditState?: number | null;
  imgUrl?: string | null;
  supplierName?: string | null;
  spArticleNumber?: string | null;
  developerName?: string | null;
  developerTime?: string | null;
  mtTypeName?: string | null;
  mtCtgName?: string | null;
  width?: Amount;
  weight?: Amount;
};

export type MaterialReadyInfo = {
  /** 1 when all materials of the order are there. */
  mtDevIsReady?: number | null;
  mtDevReadyUserName?: string | null;
  mtDevReayTime?: string | null;
};

export type PatternAttachment = {
  files?: StoredFile[] | null;
  patternAttachmentRemark?: string | null;
};

export type ProofingSizeInstructe = SizeInstructe & {
  gradingMan?: string | null;
  gradingTime?: string | null;
  patternMan?: string | null;
  /** A value of the enumeration "SizeInstructeMeasurementUnitEnum". */
  measurementUnit?: number | null;
  /** The washing states that are told apart: 1 before washing, 2 after. */
  selectedWashType?: number[] | null;
  files?: StoredFile[] | null;
};

export type ProofingTechnologyInstructe = TechnologyInstructe & {
  technologyInstructeAttachmentRegions?: { files?: StoredFile[] | null }[] | null;
};

export const getProofingOrderBomTreeByOrderIdProofingOrderId = pathQuery<
  'proofingOrderId',
  { treeList?: ProofingBomLine[] | null }
>('GET', '/api/developecenter/proofing-order/bom-tree-by-order-id/<proofingOrderId>');
export const getProofingOrderMaterialDevListProofingOrderId = pathQuery<
  'proofingOrderId',
  MaterialDevLine[]
>('GET', '/api/developecenter/proofing-order/material-dev-list/<proofingOrderId>');
export const getProofingOrderMaterialReadyInfoProofingOrderId = pathQuery<
  'proofingOrderId',
  MaterialReadyInfo
>('GET', '/api/developecenter/proofing-order/material-ready-info/<proofingOrderId>');
export const postProofingOrderSetMobileMtDevIsReady = jsonBody<
  OrderId & { mtDevIsReady: number },
  MaterialReadyInfo
>('/api/developecenter/proofing-order/set-mobile-mt-dev-is-ready');
export const getProofingOrderIdPatternAttachment = pathQuery<'id', PatternAttachment>(
  'GET',
  '/api/developecenter/proofing-order/<id>/pattern-attachment',
);
/** `linkId` is the id of the order, here and for the sizes. */
export const postProofingOrderGetSizeInstructe = jsonBody<
  { linkId: string },
  ProofingSizeInstructe
>('/api/developecenter/proofing-order/get-size-instructe');
export const getProofingOrderSizeInstructeSizesLinkId = pathQuery<'linkId', SizeInstructeSize[]>(
  'GET',
  '/api/developecenter/proofing-order/size-instructe-sizes/<linkId>',
);
export const getProofingOrderIdTechnologyInstructeByLinkId = pathQuery<
  'id',
  ProofingTechnologyInstructe
>('GET', '/api/developecenter/proofing-order/<id>/technology-instructe-by-link-id');

type CostTotals = { totalCost?: Amount; pureCost?: Amount; magnification?: Amount };

export type ProcessPriceTabData = CostTotals & { processPriceList?: ProcessPriceItem[] | null };

export type ProcessPriceItem = {
  id: string;
  name?: string | null;
  supplierCode?: string | null;
  supplierName?: string | null;
  position?: string | null;
  taxPrice?: Amount;
  /** In hours. */
  workingHour?: Amount;
  magnification?: Amount;
  money?: Amount;
  remark?: string | null;
};

export type SpecialProcessTabData = CostTotals & {
  specialProcessList?: SpecialProcessItem[] | null;
};

export type SpecialProcessItem = {
  id: string;
  technologyName?: string | null;
  supplierCode?: string | null;
  supplierName?: string | null;
  imageUrl?: string | null;
  position?: string | null;
  taxPrice?: Amount;
  qty?: Amount;
  magnification?: Amount;
  additionalCost?: Amount;
  money?: Amount;
  remark?: string | null;
};

export type PriceCheckSheetOption = { id: string; name: string; isDefault?: boolean | null };

export type PriceCheckSheet = {
  totalFee?: Amount;
  mulRate?: Amount;
  pureFee?: Amount;
  materialFee?: Amount;
  specialProcessFee?: Amount;
  otherFee?: Amount;
  materialFees?: MaterialFeeLine[] | null;
  specialProcessFees?: SpecialProcessFeeLine[] | null;
  otherFees?: OtherFeeLine[] | null;
};

export type MaterialFeeLine = {
  mtCode?: string | null;
  mtName?: string | null;
  image?: StoredFile | null;
  dosage?: Amount;
  totalAmount?: Amount;
  purchaseTypeId?: string | null;
  mtTypeName?: string | null;
  usePosition?: string | null;
  unitName?: string | null;
  width?: Amount;
  widthUnitName?: string | null;
  weight?: Amount;
  weightUnitName?: string | null;
  specSizeShapeGroups?: { mtSpecCode?: string | null; mtSpecName?: string | null }[] | null;
  taxPrice?: Amount;
  paperTube?: Amount;
  spatialDifference?: Amount;
  rollWeight?: Amount;
  /** A fraction, like the two shrinkages along and across the fabric. */
  loss?: Amount;
  lngShrink?: Amount;
  latShrink?: Amount;
};

export type SpecialProcessFeeLine = {
  technologyName?: string | null;
  image?: StoredFile | null;
  price?: Amount;
  taxPrice?: Amount;
  qty?: Amount;
  mulRate?: Amount;
  additionFee?: Amount;
  totalAmount?: Amount;
  supplierName?: string | null;
  remark?: string | null;
};

export type OtherFeeLine = {
  feeName?: string | null;
  price?: Amount;
  taxPrice?: Amount;
  qty?: Amount;
  mulRate?: Amount;
  amount?: Amount;
};

/** `processOrderId` is the id of the proofing order, here and in the next one. */
export const getProofingOrderProcessPriceTabDataProcessOrderId = pathQuery<
  'processOrderId',
  ProcessPriceTabData
>('GET', '/api/developecenter/proofing-order/process-price-tab-data/<processOrderId>');
export const getProofingOrderSpecialProcessTabDataProcessOrderId = pathQuery<
  'processOrderId',
  SpecialProcessTabData
>('GET', '/api/developecenter/proofing-order/special-process-tab-data/<processOrderId>');
export const getProofingOrderNuclearPriceListIdAndNameLinkId = pathQuery<
  'linkId',
  PriceCheckSheetOption[]
>('GET', '/api/developecenter/proofing-order/nuclear-price-list-id-and-name/<linkId>');
/** Takes the id of a sheet, not of the order. */
export const getProofingOrderIdNuclearPriceList = pathQuery<'id', PriceCheckSheet>(
  'GET',
  '/api/developecenter/proofing-order/<id>/nuclear-price-list',
);

/**
 * The nodes and tasks of a scanned order. Progress is 0 not started, 1 in progress, 2 paused or 3
 * completed, wherever it stands.
 */
export type ProofingScanDetail = {
  archiveDto?: ArchiveDto | null;
  nodeDetailDtos?: NodeDetailDto[] | null;
  myTaskDtos?: MyTaskDto[] | null;
  /** The signed-in user has tasks on the order. */
  isMyTask?: boolean | null;
};

/** The order (`po`) and its sample (`ra`). */
export type ArchiveDto = {
  poId: string;
  poCode: string;
  raId: string;
  /** Empty when the scanned code belongs to no order. */
  raCode?: string | null;
  raName?: string | null;
  imgUrl?: string | null;
  templateTypeName?: string | null;
  designer?: string | null;
};

type NodeState = {
  nodeName: string | null;
  /** The state of the node itself; `progress` is the signed-in user's part in it. */
  nodeProgress: number;
  progress: number;
  poNodeId: string;
  /** What a report refers to. Absent before the first one. */
  reportId?: string | null;
  /** Several people share the node, each with SKUs of their own. */
  multiParticipation?: boolean | null;
  chargePersonName?: string | null;
  /** The picture of the person in charge. */
  imgUrl?: string | null;
  skuDtos?: SkuTaskDto[] | null;
  planEndTime?: string | null;
  actualEndTime?: string | null;
};

export type NodeDetailDto = NodeState & {
  nodeId: string;
  isWarning?: boolean | null;
  /** The signed-in user takes part, or may. */
  isContainSelf?: boolean | null;
  chargePersonId?: string | null;
};

export type MyTaskDto = NodeState & {
  id: string;
  planStartTime?: string | null;
  actualStartTime?: string | null;
  /** A text of days and hours. */
  timeConsuming?: string | null;
  remark?: string | null;
};

/** One SKU of a shared node. Without a person in charge it is still to be claimed. */
export type SkuTaskDto = {
  reportId: string;
  skuId: string;
  chargePersonId?: string | null;
  chargePersonName?: string | null;
  imgUrl?: string | null;
  /** The picture of the sample. */
  raImgUrl?: string | null;
  colorName?: string | null;
  sizeName?: string | null;
  shapeName?: string | null;
  progress: number;
  actualStartTime?: string | null;
  actualEndTime?: string | null;
};

export type NodeReportRequest = OrderId & {
  poNodeId: string;
  reportIds: string[];
  progress: number;
  remark?: string;
};

export type NodeReportLogDto = {
  /** 0 started, 1 paused, 2 completed, 3 changed. */
  operationType: number;
  operationTime: string;
  operatorId: string;
  operatorName?: string | null;
  operatorAvatar?: string | null;
  /** The new times after a change. */
  startTime?: string | null;
  endTime?: string | null;
};

export const getProofingOrderProofingOrderNodeByCode = query<
  { barCode: string },
  ProofingScanDetail
>('GET', '/api/developecenter/proofing-order/proofing-order-node-by-code', { oms: true });
/** Refuses a completion by naming the tasks that have to be completed before. */
export const postProofingOrderProofingOrderNodeReport = jsonBody<NodeReportRequest, string[]>(
  '/api/developecenter/proofing-order/proofing-order-node-report',
  { oms: true, does: '汇报' },
);
export const getProofingOrderProofingOrderNodeReportLogsReportId = pathQuery<
  'ReportId',
  NodeReportLogDto[]
>('GET', '/api/developecenter/proofing-order/proofing-order-node-report-logs/<ReportId>', {
  oms: true,
});
/** Takes the ids of the orders. */
export const postProofingOrderGetNodes = jsonBody<string[], { nodeId: string; nodeName: string }[]>(
  '/api/developecenter/proofing-order/get-nodes',
  { oms: true },
);

export const getProofingOrderIdBomSkuByOrderId = pathQuery<'id'>(
  'GET',
  '/api/developecenter/proofing-order/<id>/bom-sku-by-order-id',
);
export const postProofingOrderReview = jsonBody('/api/developecenter/proofing-order/review');
export const postProofingOrderSetMtDevIsReady = jsonBody(
  '/api/developecenter/proofing-order/set-mt-dev-is-ready',
);
