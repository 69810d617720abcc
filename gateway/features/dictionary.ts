import type {
  postBasicDataListCondition,
  postBasicDataPageList,
  postBasicDataTree,
} from '@/services/infrastructurecenter/basicData';
import type { postBusinessLogGetBusinessLogPaged } from '@/services/infrastructurecenter/businessLog';

import { basicData } from '../data/basicData';
import { logOf } from '../data/businessLogs';
import { pagedList } from '../pagedList';
import type { Call, Feature, Sent } from '../platform';

/** The dictionary of selectable values, and the history of every record. */
export const dictionary: Feature = ({ data }) => {
  const rowsOf = (...groups: (string | undefined)[]) =>
    data(basicData).filter((row) => groups.includes(row.basicDataGroupCodeName ?? undefined));

  return {
    'POST /api/infrastructurecenter/basic-data/list-condition': ({
      body: { groupCode, groupCodes = [] },
    }: Call<Sent<typeof postBasicDataListCondition>>) => rowsOf(groupCode, ...groupCodes),
    'POST /api/infrastructurecenter/basic-data/page-list': ({
      body: { groupCode, ...query },
    }: Call<Sent<typeof postBasicDataPageList>>) => pagedList(rowsOf(groupCode), query),
    'POST /api/infrastructurecenter/basic-data/tree': ({
      body,
    }: Call<Sent<typeof postBasicDataTree>>) => rowsOf(body.groupCode),
    'POST /api/infrastructurecenter/business-log/get-business-log-paged': ({
      body: { relatedId, ...query },
    }: Call<Sent<typeof postBusinessLogGetBusinessLogPaged>>) =>
      pagedList(logOf(data, relatedId), query),
  };
};
