import { useStore } from 'zustand';

import type {
  FilterDefinition,
  FilterValue,
  MultipleFilter,
  SelectFilter,
} from '@/components/BaseList/query';
import type { Option } from '@/services/types';
import { baseDataStore } from '@/store/baseDataStore';
import { useLoad } from '@/utils/useLoad';

export type FilterOption = Option<FilterValue>;

/** What can be chosen in a filter. Options from basic data appear when they have been loaded. */
export function useOptions(filter: SelectFilter | MultipleFilter): readonly FilterOption[] {
  const { data = [], baseDataKey = '' } = filter;
  const rows = useStore(baseDataStore, ({ baseDataList }) => baseDataList[baseDataKey]) ?? [];
  const options =
    data.length > 0
      ? data
      : rows.map(({ basicDataName, id }) => ({ label: basicDataName, value: id }));
  if (filter.type === 'multiple') return options;
  const { defaultTitle = '全部', defaultValue = '' } = filter;
  return [{ label: defaultTitle, value: defaultValue }, ...options];
}

/** Whether a filter that loads its options has none: not yet, or not at all. */
export function useIsMissing(filter: SelectFilter | MultipleFilter): boolean {
  const { data = [], baseDataKey = '' } = filter;
  const rows = useStore(baseDataStore, ({ baseDataList }) => baseDataList[baseDataKey]) ?? [];
  return data.length + rows.length === 0 && Boolean(filter.load || baseDataKey);
}

/** Loads the groups of basic data that filters name in place of options, all in one request. */
export function useFilterBaseData(filterData: readonly FilterDefinition[]): void {
  const groups = filterData.flatMap((filter) =>
    'baseDataKey' in filter && filter.baseDataKey && !filter.data?.length ? filter.baseDataKey : [],
  );
  useLoad(loadGroups, groups.length > 0 ? groups : null);
}

export const loadGroups = (groupCodes: string[]) =>
  baseDataStore.getState().getBaseDataList(groupCodes);
