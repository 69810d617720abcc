import {
  postBasicDataListCondition,
  type BasicDataItem,
} from '@/services/infrastructurecenter/basicData';
import { groupByCode } from '@/store/baseDataStore';

import { useLoad } from './useLoad';

const loadGroups = (groupCodes: string[]) =>
  postBasicDataListCondition({ groupCodes }, { headers: { __system__: 'OMS' } });

type BasicDataChoice = BasicDataItem & { label: string; value: string };

/** The choices of some groups of basic data, for as long as the screen lives. */
export function useBasicData(groupCodes: string[] = []): Record<string, BasicDataChoice[]> {
  const { data } = useLoad(loadGroups, groupCodes.length > 0 ? groupCodes : null);
  const groups = groupByCode(data ?? []);
  return Object.fromEntries(
    groupCodes.map((code) => [
      code,
      (groups[code] ?? []).map((row) => ({ ...row, value: row.id, label: row.basicDataName })),
    ]),
  );
}
