import {
  postBasicDataListCondition,
  type BasicDataItem,
} from '@/services/infrastructurecenter/basicData';
import { asList } from '@/utils/asList';

import { createPersonalStore } from './personal';

/** A row of basic data as a choice of a picker, with its attached rows below it. */
export type BasicDataOption = Partial<BasicDataItem> & {
  label: string;
  value: string;
  isLeaf?: boolean;
  children?: BasicDataOption[];
};

type BaseDataState = {
  /** The platform's dictionary of selectable values, by group code. */
  baseDataList: Record<string, BasicDataItem[]>;
  getBaseDataList: (groupCodes: string | string[], extra?: object) => Promise<void>;
  /** The options of a group. With `withSettings` attached rows carry their own settings as fields. */
  transformBaseDataList: (groupCode: string, withSettings?: boolean) => BasicDataOption[];
};

export const baseDataStore = createPersonalStore<BaseDataState>((set, get) => ({
  baseDataList: {},
  getBaseDataList: async (groupCodes, extra = {}) => {
    const isOne = typeof groupCodes === 'string';
    const groups = isOne ? { groupCode: groupCodes } : { groupCodes };
    const reply = await postBasicDataListCondition({ ...groups, ...extra });
    const rows = asList(reply);
    const found = isOne ? { [groupCodes]: rows } : groupByCode(rows);
    set(({ baseDataList }) => ({ baseDataList: { ...baseDataList, ...found } }));
  },
  transformBaseDataList: (groupCode, withSettings = true) =>
    (get().baseDataList[groupCode] ?? []).map((row) => toOption(row, withSettings)),
}));

/** Rows by the group that they name. */
export function groupByCode(rows: BasicDataItem[]): Record<string, BasicDataItem[]> {
  // Without a prototype, since the platform names the groups.
  const groups: Record<string, BasicDataItem[]> = Object.create(null);
  for (const row of rows) {
    if (row.basicDataGroupCodeName) (groups[row.basicDataGroupCodeName] ??= []).push(row);
  }
  return groups;
}

function toOption(row: BasicDataItem, withSettings: boolean): BasicDataOption {
  const attached = row.attachedBasicData ?? [];
  return {
    ...row,
    label: row.basicDataName,
    value: row.id,
    children: attached.map((attachment) => {
      const { id, basicDataName, basicDataOtherConfig } = attachment.attachedBasicData;
      const settings = (withSettings && basicDataOtherConfig) || [];
      return {
        ...attachment,
        label: basicDataName,
        value: id,
        ...Object.fromEntries(
          settings.filter(({ keyStr }) => keyStr).map(({ keyStr, value }) => [keyStr, value]),
        ),
      };
    }),
    isLeaf: attached.length === 0,
  };
}
