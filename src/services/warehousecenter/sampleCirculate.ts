import { jsonBody, pathQuery, query } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

/** What tells one sample garment from another. A lend repeats all of it. */
export type SampleGarment = {
  /** 0 for pieces that are counted by SKU, 1 for a single piece with a unique code. */
  circulateType: number;
  sampleId: string;
  sampleCode: string;
  sampleName: string;
  skuCode: string;
  brandId: string | null;
  yearId: string | null;
  seasonId: string | null;
  colorId: string | null;
  colorName: string | null;
  sizeId: string | null;
  sizeName: string | null;
  shapeId: string | null;
  shapeName: string | null;
  bandId: string | null;
  designId: string | null;
  designGroupId: string | null;
  templateTypeId: string | null;
  uniqueCode?: string | null;
};

/** A garment as lists show it. */
export type SampleItem = SampleGarment & {
  imgUrl: string | null;
  templateTypeName: string | null;
};

export type SamplePlace = {
  warehouseId: string | null;
  warehouseName: string | null;
  /** The storage location by its name; warehouses without locations have none. */
  location: string | null;
};

export type SampleStockPlace = SamplePlace & {
  id?: string | null;
  templateTypeId: string | null;
  templateTypeName: string | null;
  availableQuantity: number | null;
};

export type SampleCirculateRecord = SampleItem &
  SamplePlace & {
    id: string;
    /** 0 in the warehouse, 1 lent, 2 passed on by its holder, 3 returned. */
    status: number;
    /** 0 when a return has to ask for its place; otherwise the garment goes back to this one. */
    warehouseStatus?: number | null;
    lengUserId: string | null;
    lengUserName: string | null;
    lengTime: string | null;
    quantity?: number | null;
  };

export type SampleCirculateLog = {
  creationTime: string | null;
  operatorName: string | null;
  /** 1 stored, 2 taken out, 4 lent, 5 passed on, 6 returned. */
  orderType: number;
  orderTypeDesc: string | null;
  location: string | null;
  remark: string | null;
};

type SampleDescription = {
  brandName: string | null;
  yearName: string | null;
  seasonName: string | null;
  bandName: string | null;
  productCategoryName: string | null;
  designName: string | null;
  designGroupName: string | null;
  supplierName: string | null;
  supplierNo: string | null;
  inventorys?: SampleStockPlace[] | null;
  logs?: SampleCirculateLog[] | null;
};

export type SampleCirculateDetail = SampleCirculateRecord &
  SampleDescription & {
    creatorName: string | null;
    creationTime: string | null;
    lastModifierName: string | null;
    lastModificationTime: string | null;
  };

/** An SKU with its stock, or a single piece, which also has the fields of its circulation. */
export type ScannedSample = SampleItem &
  SampleDescription &
  Partial<SampleCirculateRecord> & { statusDesc?: string | null };

/** Pieces that somebody has on loan. */
export type SampleHolding = SampleItem &
  SamplePlace & {
    id?: string | null;
    /** The circulation records behind the holding. */
    ids: string[];
    lengUserId: string | null;
    lengUserName: string | null;
    quantity: number | null;
  };

/** 1 staff, 2 customer, 3 supplier. */
export type SamplePersonKind = 1 | 2 | 3;

type Returner = {
  returnedUserId: string | null;
  returnedUserType: SamplePersonKind;
  returnedUserName: string | null;
};

type NextHolder = {
  lengingUserId: string;
  lengingUserType: SamplePersonKind;
  lengingUserName: string;
};

export type SampleLendLine = SampleGarment & {
  warehouseId?: string | null;
  location?: string | null;
  quantity: number;
  lengUserId: string;
  lengUserType: SamplePersonKind;
  lengUserName: string;
  remark?: string | null;
};

export type SampleReturnLine = Returner & {
  /** The circulation records that end. */
  ids: string[];
  warehouseId: string | null;
  location: string | null;
  quantity?: number;
  remark?: string | null;
};

export type SampleSublendLine = NextHolder & {
  /** The circulation records that go over to the next holder. */
  ids: string[];
  quantity?: number;
  remark?: string | null;
};

type PieceBySku = {
  skuCode: string;
  uniqueCode?: string | null;
  warehouseId?: string | null;
  location?: string | null;
  templateTypeId?: string | null;
  quantity: number;
};

export type SampleReturnBySkuLine = PieceBySku & Returner;

export type SampleSublendBySkuLine = PieceBySku & NextHolder & { lengUserId?: string | null };

export const getSampleCirculateByBarCode = query<{ barCode: string }, ScannedSample>(
  'GET',
  '/api/warehousecenter/sample-circulate/by-bar-code',
  { oms: true },
);
export const getSampleCirculateId = pathQuery<'id', SampleCirculateDetail>(
  'GET',
  '/api/warehousecenter/sample-circulate/<id>',
  { oms: true },
);
export const getSampleCirculateLogBySkuCode = query<{ skuCode: string }, SampleCirculateRecord[]>(
  'GET',
  '/api/warehousecenter/sample-circulate/log-by-sku-code',
  { oms: true },
);
export const postSampleCirculateBatchLend = jsonBody<SampleLendLine[], void>(
  '/api/warehousecenter/sample-circulate/batch-lend',
  { oms: true, does: '借出' },
);
export const postSampleCirculateBatchLending = jsonBody<SampleSublendLine[], void>(
  '/api/warehousecenter/sample-circulate/batch-lending',
  { oms: true, does: '转借' },
);
export const postSampleCirculateBatchLendingBySkuCode = jsonBody<SampleSublendBySkuLine[], void>(
  '/api/warehousecenter/sample-circulate/batch-lending-by-sku-code',
  { oms: true, does: '转借' },
);
export const postSampleCirculateBatchReturned = jsonBody<SampleReturnLine[], void>(
  '/api/warehousecenter/sample-circulate/batch-returned',
  { oms: true, does: '归还' },
);
export const postSampleCirculateBatchReturnedBySkuCode = jsonBody<SampleReturnBySkuLine[], void>(
  '/api/warehousecenter/sample-circulate/batch-returned-by-sku-code',
  { oms: true, does: '归还' },
);
export const postSampleCirculateGetPaged = jsonBody<PagedQuery, PagedResult<SampleCirculateRecord>>(
  '/api/warehousecenter/sample-circulate/get-paged',
  { oms: true },
);
export const postSampleCirculateGetSelectLengPaged = jsonBody<
  PagedQuery | { skuCode: string; pageSize: number },
  PagedResult<SampleHolding>
>('/api/warehousecenter/sample-circulate/get-select-leng-paged', { oms: true });
