import { sumBy, union } from 'es-toolkit';

import { ITab, type Tab } from '@/business/SampleGarment/states';
import type {
  SampleCirculateRecord,
  SampleItem,
  SamplePlace,
} from '@/services/warehousecenter/sampleCirculate';

/** Garments that were scanned or picked: of one kind, in one place or with one person. */
export type CirculationUnit = SampleItem &
  SamplePlace & {
    /** How many there are to lend. */
    availableQuantity?: number | null;
    lengUserId?: string | null;
    lengUserName?: string | null;
    /** How many somebody has, and the circulation records behind them. */
    quantity?: number | null;
    ids?: string[] | null;
  };

/** A line of the batch form. */
export type CirculationLine = CirculationUnit & {
  /** Stays the same, also when another place is chosen for the line. */
  key: string;
  /** How many of them go. A cleared field holds the empty text. */
  count: number | '';
  ids: string[];
  /** All records of the line go: they were chosen one by one. */
  isFixed?: boolean;
};

/** Garments with the same key share a line. For lent garments the key also says who has them. */
export function rowKey(unit: CirculationUnit, tab: Tab): string {
  const { colorId, sampleCode, templateTypeId, skuCode, sizeId, shapeId } = unit;
  return [
    ...[colorId, sampleCode, templateTypeId, skuCode, sizeId, shapeId],
    ...[unit.location, unit.warehouseId],
    ...(tab === ITab.LEND ? [] : [unit.lengUserId]),
    unit.uniqueCode,
  ]
    .map((part) => part ?? '')
    .join('-');
}

/** The line that these garments are in. Of a piece with a unique code there is only one. */
export const lineOf = (lines: CirculationLine[], unit: CirculationUnit, tab: Tab) =>
  lines.find(({ uniqueCode, key }) =>
    unit.uniqueCode ? uniqueCode === unit.uniqueCode : key === rowKey(unit, tab),
  );

type Addition = { count?: number; isFixed?: boolean };

/** Adds garments to their line, or makes one. Of lent garments, a line counts no more than it has records. */
export function addUnit(
  lines: CirculationLine[],
  unit: CirculationUnit,
  tab: Tab,
  { count = 1, isFixed = false }: Addition = {},
): CirculationLine[] {
  const known = lineOf(lines, unit, tab);
  if (known && unit.uniqueCode) return lines;

  const ids = union(known?.ids ?? [], unit.ids ?? []);
  const wanted = (Number(known?.count) || 0) + count;
  const line: CirculationLine = {
    ...unit,
    ...known,
    key: rowKey(unit, tab),
    ids,
    count: tab === ITab.LEND ? wanted : Math.min(wanted, ids.length),
    quantity: Math.max(known?.quantity ?? 0, unit.quantity ?? 0, ids.length),
    isFixed: isFixed && known?.isFixed !== false,
  };
  return known ? lines.map((other) => (other === known ? line : other)) : [...lines, line];
}

/** The lines of records that were chosen in a list, to return them or to pass them on. */
export const linesOf = (records: readonly SampleCirculateRecord[], tab: Tab): CirculationLine[] =>
  records.reduce<CirculationLine[]>(
    (lines, record) => addUnit(lines, { ...record, ids: [record.id] }, tab, { isFixed: true }),
    [],
  );

export const countOf = (lines: CirculationLine[]) =>
  sumBy(lines, ({ count }) => Number(count) || 0);
