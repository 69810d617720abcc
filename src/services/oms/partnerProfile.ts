import { jsonBody, query } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

export type PartnerProfileContact = {
  contactName?: string | null;
  contactPhone?: string | null;
  contactPosition?: string | null;
  contactProvinceName?: string | null;
  contactCityName?: string | null;
  contactAreaName?: string | null;
  contactAddress?: string | null;
};

/** A customer in the supplier's books. */
export type PartnerProfile = {
  id: string;
  code: string;
  partnerNameForShort: string;
  partnerName: string;
  /** 1 for customers. */
  partnerType?: number;
  partnerClassificationId?: string | null;
  partnerClassification?: string | null;
  partnerGradeId?: string | null;
  partnerGrade?: string | null;
  settlementMethodId?: string | null;
  settlementMethod?: string | null;
  /** 1 enabled, 2 disabled. */
  statuz?: number | null;
  remark?: string | null;
  companyName?: string | null;
  creditCode?: string | null;
  invoicePhone?: string | null;
  invoiceBankName?: string | null;
  invoiceBankAccount?: string | null;
  invoiceProvinceName?: string | null;
  invoiceCityName?: string | null;
  invoiceAreaName?: string | null;
  invoiceAddress?: string | null;
  partnerProfileContacts?: PartnerProfileContact[] | null;
  /** Whether the customer's purchase orders are taken without asking. */
  isAutomaticOrderTaking?: boolean | null;
  /** Whether data is exchanged with the customer's own system. The four fields below belong to it. */
  associationStatuz?: boolean | null;
  appInfoId?: string | null;
  secret?: string | null;
  productKey?: string | null;
  /** The id of the authorization. */
  synergyId?: string | null;
};

export const getPartnerProfile = query<{ id: string }, PartnerProfile>(
  'GET',
  '/api/oms/partner-profile',
  { oms: true },
);
/** Resolves to the new profile's id. */
export const postPartnerProfile = jsonBody<Omit<PartnerProfile, 'id'>, string>(
  '/api/oms/partner-profile',
  { oms: true, does: '保存客户档案' },
);
/** Resolves to the profile's id. */
export const postPartnerProfileModify = jsonBody<PartnerProfile, string>(
  '/api/oms/partner-profile/modify',
  { oms: true, does: '保存客户档案' },
);
export const postPartnerProfilePageQueryPartnerProfile = jsonBody<
  PagedQuery,
  PagedResult<PartnerProfile>
>('/api/oms/partner-profile/page-query-partner-profile', { oms: true });
export const postPartnerProfileQueryPartnerProfileList = jsonBody<
  Record<string, never>,
  PartnerProfile[]
>('/api/oms/partner-profile/query-partner-profile-list', { oms: true });
