import {
  postBasicDataListCondition,
  type BasicDataItem,
} from '@/services/infrastructurecenter/basicData';
import { groupByCode } from '@/store/baseDataStore';

import { asList } from './asList';
import { useLoad } from './useLoad';

const loadGroups = (groupCodes: string[]) =>
  postBasicDataListCondition({ groupCodes }, { headers: { __system__: 'OMS' } });

type BasicDataChoice = BasicDataItem & { label: string; value: string };

/** The choices of some groups of basic data, for as long as the screen lives, and how far their load is. */
export function useBasicData(groupCodes: string[]) {
  const load = useLoad(loadGroups, groupCodes);
  const groups = groupByCode(asList(load.data));
  const choices: Record<string, BasicDataChoice[]> = Object.fromEntries(
    groupCodes.map((code) => [
      code,
      (groups[code] ?? []).map((row) => ({ ...row, value: row.id, label: row.basicDataName })),
    ]),
  );
  return { choices, load };
}
