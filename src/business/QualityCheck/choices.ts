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
import { useLoad } from '@/utils/useLoad';

/** What a select holds: an id, with its name where the choice came with one. Null or "" is none. */
export type Held = Option | string | null | undefined;

/** A record brings the names of its choices, so that they can be read before all choices are there. */
export const held = (id: string | null | undefined, name: string | null | undefined): Held =>
  id && name ? { label: name, value: id } : id;

export const idOf = (choice: Held): string | null | undefined =>
  typeof choice === 'object' && choice ? choice.value : choice;

/** What a record holds is offered for it, even if no other can choose it any more. */
export const withOwn = (choices: Option[], own: Held): Option[] =>
  !own || typeof own === 'string' || choices.some(({ value }) => value === own.value)
    ? choices
    : [own, ...choices];

const groupCodes = ['UseType', 'QcProjectGroup', 'QcResult', 'QcStage'];

/** The dictionary of quality checks, by group. */
export function useQcDictionary(): { [groupCode: string]: BasicDataItem[] | undefined } {
  const { data } = useLoad(postBasicDataListCondition, { groupCodes });
  return groupByCode(asList(data));
}

export const toOptions = (rows: BasicDataItem[] | undefined): Option[] =>
  (rows ?? []).map(({ id, basicDataName }) => ({ value: id, label: basicDataName }));

const isOpen = ({ status, isVoid }: SupplierChoice) => status !== 0 && isVoid !== 1;

export function useSupplierChoices(): Option[] {
  const { data } = useLoad(postSupplierQuerySupplierList, { query: '', status: [1] });
  return asList(data)
    .filter(isOpen)
    .map(({ id, supplierCode, supplierName }) => ({
      value: id,
      label: withCode(supplierCode, supplierName),
    }));
}

/** Who inspects for others. */
export function useAgencyChoices(): Option[] {
  const { data } = useLoad(postSupplierQuerySupplierList, {
    filterQc: true,
    query: '',
    status: [0, 1],
  });
  return asList(data)
    .filter(isOpen)
    .map(({ id, supplierName }) => ({ value: id, label: supplierName }));
}
