import {
  postSupplierQuerySupplierList,
  type SupplierChoice,
} from '@/services/developecenter/supplier';
import {
  postBasicDataListCondition,
  type BasicDataItem,
} from '@/services/infrastructurecenter/basicData';
import type { Option } from '@/services/types';
import { groupByCode } from '@/store/baseDataStore';
import { asList } from '@/utils/asList';
import { withCode } from '@/utils/text';
import { together } from '@/utils/together';
import { useLoad } from '@/utils/useLoad';

/** What a select holds: an id, with its name where the choice came with one. Null or "" for no choice. */
export type Held = Option | string | null | undefined;

/** A record brings the names of its choices, so that they can be read before all choices are there. */
export const held = (id: string | null | undefined, name: string | null | undefined): Held =>
  id && name ? { label: name, value: id } : id;

export const idOf = (choice: Held): string | null | undefined =>
  typeof choice === 'object' && choice ? choice.value : choice;

/** The choices, with the record's own one added if it isn't offered to other records any more. */
export const withOwn = (choices: Option[], own: Held): Option[] =>
  !own || typeof own === 'string' || choices.some(({ value }) => value === own.value)
    ? choices
    : [own, ...choices];

const groupCodes = ['UseType', 'QcProjectGroup', 'QcResult', 'QcStage'];
export const useDictionary = () => useLoad(postBasicDataListCondition, { groupCodes });

export const useSuppliers = () =>
  useLoad(postSupplierQuerySupplierList, { query: '', status: [1] });

/** Who inspects for others. */
export const useAgencies = () =>
  useLoad(postSupplierQuerySupplierList, { filterQc: true, query: '', status: [0, 1] });

/** All that is offered in the form of a check. */
export const useAllChoices = () => together(useDictionary(), useSuppliers(), useAgencies());

/** The dictionary of quality checks, by group. */
export const useQcDictionary = (): { [groupCode: string]: BasicDataItem[] | undefined } =>
  groupByCode(asList(useDictionary().data));

export const toOptions = (rows: BasicDataItem[] | undefined): Option[] =>
  (rows ?? []).map(({ id, basicDataName }) => ({ value: id, label: basicDataName }));

const isOpen = ({ status, isVoid }: SupplierChoice) => status !== 0 && isVoid !== 1;

export const useSupplierChoices = (): Option[] =>
  asList(useSuppliers().data)
    .filter(isOpen)
    .map(({ id, supplierCode, supplierName }) => ({
      value: id,
      label: withCode(supplierCode, supplierName),
    }));

export const useAgencyChoices = (): Option[] =>
  asList(useAgencies().data)
    .filter(isOpen)
    .map(({ id, supplierName }) => ({ value: id, label: supplierName }));
