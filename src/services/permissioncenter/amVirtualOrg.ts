import { query } from '@/services/operation';
import type { Option } from '@/services/types';

export type GroupMember = Option & { isEnabled: boolean };

export type StaffOption = Option & { userName: string };

export const getAmVirtualOrgByGroup = query<{ group: string }, Option[]>(
  'GET',
  '/api/permissioncenter/am-virtual-org/by-group',
);
export const getAmVirtualOrgUserByGroup = query<{ group: string }, GroupMember[]>(
  'GET',
  '/api/permissioncenter/am-virtual-org/user-by-group',
);
export const getAmVirtualOrgUserSelectGroupCode = query<{ code: string }, StaffOption[]>(
  'GET',
  '/api/permissioncenter/am-virtual-org/user-select-group-code',
);
