import { jsonBody } from '@/services/operation';

/** How a customer's own system signs in to work on shared orders. */
export type ObjectAuthorizationConfiguration = {
  /** The id of this configuration. */
  synergyId?: string | null;
  appInfoId?: string | null;
  secret?: string | null;
  /** The key of the customer's system. */
  productKey?: string | null;
};

type ConfigurationToSave = {
  /** The customer's id. */
  objectId: string;
  /** The configuration's id; a new one has none. */
  id?: string | null;
  appInfoId?: string | null;
  secret?: string | null;
  /** 1: a customer. */
  objectType: number;
  productKey?: string | null;
  systemid: string;
};

export const postTenantGetObjectAuthorizationConfiguration = jsonBody<
  { objectId: string; productKey: string },
  ObjectAuthorizationConfiguration
>('/api/openapi/tenant/get-object-authorization-configuration', { oms: true });
export const postTenantSaveObjectAuthorizationConfiguration = jsonBody<ConfigurationToSave, void>(
  '/api/openapi/tenant/save-object-authorization-configuration',
  { oms: true, does: '协同授权' },
);
