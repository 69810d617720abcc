import type { StatusOption } from '@/components/Status/StatusWrapper';

/** How a sample garment is circulated: in the warehouse, with somebody, or back. */
export const IN_WAREHOUSE = 0;
export const LENT = 1;
export const PASSED_ON = 2;
export const RETURNED = 3;

export const circulationStates: StatusOption<number>[] = [
  { value: LENT, label: '待归还', status: 'warning', icon: 'tixing' },
  { value: PASSED_ON, label: '已转借', status: 'lightPrimary', icon: 'dui' },
  { value: RETURNED, label: '已归还', status: 'success', icon: 'dui' },
];

/** A single piece, told by its unique code. Other pieces are counted by SKU. */
export const UNIQUE_PIECE = 1;

/** What a batch of garments is for. Each has a tab in the batch form. */
export const ITab = { LEND: 0, RETURN: 1, SUBTENANCY: 2 } as const;
export type Tab = (typeof ITab)[keyof typeof ITab];
