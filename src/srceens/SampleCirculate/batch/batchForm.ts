import type { GarmentPerson } from '@/business/SampleGarment/person';
import { ITab, type Tab } from '@/business/SampleGarment/states';
import type { SampleCirculateRecord } from '@/services/warehousecenter/sampleCirculate';

import { linesOf, type CirculationLine } from './circulationLines';

/** The person as the row of the form shows them. */
export type PersonFieldValue = { label: string; value: string; kind: GarmentPerson['kind'] };

/** What was entered on one tab. Each tab has its own, so that nothing is sent with another one. */
export type Batch = {
  person: PersonFieldValue | '';
  remark: string;
  lines: CirculationLine[];
};

export type BatchValues = Record<Kind['name'], Batch>;

type Kind = {
  /** Under which the form holds it. */
  name: 'lend' | 'return' | 'sublend';
  /** What is done with the garments. */
  verb: string;
  /** Who gets or brings them. */
  person: string;
  lines: string;
};

export const kinds: Record<Tab, Kind> = {
  [ITab.LEND]: { name: 'lend', verb: '借出', person: '借样衣人', lines: '样衣借出明细' },
  [ITab.RETURN]: { name: 'return', verb: '归还', person: '归还人', lines: '样衣明细' },
  [ITab.SUBTENANCY]: { name: 'sublend', verb: '转借', person: '转借人', lines: '样衣明细' },
};

export const toField = ({ id, name, kind }: GarmentPerson): PersonFieldValue => ({
  label: name,
  value: id,
  kind,
});

export const toPerson = ({ label, value, kind }: PersonFieldValue): GarmentPerson => ({
  id: value,
  name: label,
  kind,
});

/** An empty form but for the records that were chosen for one of its tabs. */
export function startValues(tab: Tab, records: SampleCirculateRecord[]): BatchValues {
  const empty = (): Batch => ({ person: '', remark: '', lines: [] });
  const values = { lend: empty(), return: empty(), sublend: empty() };
  values[kinds[tab].name].lines = linesOf(records, tab);
  return values;
}
