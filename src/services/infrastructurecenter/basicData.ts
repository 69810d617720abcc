import { jsonBody } from '@/services/operation';
import type { PagedResult } from '@/services/types';

/** One selectable value of a dictionary group such as "Brand". */
export type BasicDataItem = {
  id: string;
  basicDataName: string;
  /** The code of the group. */
  basicDataGroupCodeName?: string | null;
  /** 1: enabled. */
  basicDataStatus: number;
  basicDataSort?: number | null;
  basicDataRootId?: string | null;
  basicDataOtherConfig?: { keyStr?: string | null; value: string | null }[] | null;
  attachedBasicData?: AttachedBasicData[] | null;
};

/** Ties a value to one below it. */
export type AttachedBasicData = {
  /** The upper value. */
  basicDataId: string;
  basicDataRootId?: string | null;
  /** The lower value. */
  attachedBasicData: BasicDataItem;
};

type Groups = { groupCode?: string; groupCodes?: string[]; [condition: string]: unknown };

export const postBasicDataListCondition = jsonBody<Groups, BasicDataItem[]>(
  '/api/infrastructurecenter/basic-data/list-condition',
);
export const postBasicDataPageList = jsonBody<
  { pageIndex: number; pageSize: number; groupCode: string },
  PagedResult<BasicDataItem>
>('/api/infrastructurecenter/basic-data/page-list');
export const postBasicDataTree = jsonBody<{ groupCode: string }, BasicDataItem[]>(
  '/api/infrastructurecenter/basic-data/tree',
  { oms: true },
);
