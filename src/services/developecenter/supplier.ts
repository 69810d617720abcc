import { jsonBody, pathQuery } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

export type SupplierRecord = {
  id: string;
  supplierCode?: string | null;
  supplierName?: string | null;
  /** 1 enabled, 0 disabled. */
  status?: number | null;
  categoryName?: string | null;
  levelName?: string | null;
  followerName?: string | null;
  buyerName?: string | null;
  /** The company that signs the contracts on the brand's side. */
  principalName?: string | null;
  officeProvinceName?: string | null;
  officeCityName?: string | null;
  officeAreaName?: string | null;
  officeAddressDetail?: string | null;
  /** In the BD-09 coordinate system, like the longitude. */
  officeLatitude?: number | null;
  officeLongitude?: number | null;
  /** Kilometres from the position that was sent with the list's query; only in its rows. */
  distince?: number | null;
  remark?: string | null;
  creditCode?: string | null;
  legalPerson?: string | null;
  registerCapital?: number | string | null;
  registerDate?: string | null;
  businessDateStart?: string | null;
  businessDateEnd?: string | null;
  registerProvinceName?: string | null;
  registerCityName?: string | null;
  registerAreaName?: string | null;
  registerAddressDetail?: string | null;
  /** The values are the addresses of pictures, here and in the next one. */
  businessLicenseDic?: Record<string, string> | null;
  legalPersonIDCardDic?: Record<string, string> | null;
  defaultSettlementName?: string | null;
  defaultPaymentTypeName?: string | null;
  currencyName?: string | null;
  taxRateName?: string | null;
  /** A fraction: 0.13 for 13 %. */
  taxRateValue?: number | string | null;
  supplierAccountBanks?: SupplierAccountBank[] | null;
  supplierGoodAtCategorys?: SupplierGoodAtCategory[] | null;
  supplierCooperationBrands?: SupplierCooperationBrand[] | null;
  supplierContacts?: SupplierContact[] | null;
  creatorName?: string | null;
  creationTime?: string | null;
  trackName?: string | null;
  trackTime?: string | null;
};

export type SupplierAccountBank = {
  accountName?: string | null;
  bank?: string | null;
  bankAccount?: string | null;
  /** The branch, and the line number of the branch. */
  bankWebsiteName?: string | null;
  bankNumber?: string | null;
  /** 1 enabled, 0 disabled. Payments take 1 for the main card. */
  status?: number | null;
};

export type SupplierGoodAtCategory = {
  categoryName?: string | null;
  /** In percent. */
  ratio?: number | null;
};

export type SupplierCooperationBrand = {
  brand?: string | null;
  /** For how many years. */
  year?: number | string | null;
  category?: string | null;
  ratio?: number | string | null;
};

export type SupplierContact = {
  contactName?: string | null;
  position?: string | null;
  contactPhone?: string | null;
  /** 1 enabled, 0 disabled. */
  status?: number | null;
};

/** A supplier to choose. */
export type SupplierChoice = {
  id: string;
  supplierCode?: string | null;
  supplierName: string;
  /** 1 enabled, 0 disabled. */
  status: number;
  /** 1 when voided. */
  isVoid?: number | null;
  categoryList?: { basicDataName: string }[] | null;
  levelName?: string | null;
};

type SupplierQuery = {
  query?: string;
  status?: number[];
  /** Only those that inspect. */
  filterQc?: boolean;
};

export const postSupplierIdDetail = pathQuery<'id', SupplierRecord>(
  'POST',
  '/api/developecenter/supplier/<id>/detail',
);
export const postSupplierMobileMapQuerySupplier = jsonBody<PagedQuery, PagedResult<SupplierRecord>>(
  '/api/developecenter/supplier/mobile-map-query-supplier',
);
export const postSupplierPageQuerySupplier = jsonBody(
  '/api/developecenter/supplier/page-query-supplier',
);
export const postSupplierQuerySupplierList = jsonBody<SupplierQuery, SupplierChoice[]>(
  '/api/developecenter/supplier/query-supplier-list',
);
