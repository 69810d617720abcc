import { jsonBody, query } from '@/services/operation';

export type SysControl = { sysControlConfigValue?: string | number | null };

export const getSysControlDetail = query<{ ConfigKey: string }, SysControl>(
  'GET',
  '/api/infrastructurecenter/sys-control/detail',
  { oms: true },
);
export const postSysControlGetAdministrativeDivisionList = jsonBody(
  '/api/infrastructurecenter/sys-control/get-administrative-division-list',
);
