import { noParameters } from '@/services/operation';

export type Organisation = { id: string; orgName: string };

export const getAmOrgRoots = noParameters<Organisation[]>(
  'GET',
  '/api/permissioncenter/am-org/roots',
  { oms: true },
);
