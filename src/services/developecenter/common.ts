import { query } from '@/services/operation';

export type EnumItem = { value: number; desc: string };

export const getCommonEnumByName = query<{ enumName: string }, EnumItem[]>(
  'GET',
  '/api/developecenter/common/enum-by-name',
  { oms: true },
);
export const getCommonEnumData = query<{ type: string }, EnumItem[]>(
  'GET',
  '/api/developecenter/common/enum-data',
);
