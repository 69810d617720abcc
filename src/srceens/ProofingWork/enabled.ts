import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';

/** The values of a dictionary that can still be chosen. */
export const enabled = (rows: BasicDataItem[] | null | undefined): BasicDataItem[] =>
  (rows ?? []).filter(({ basicDataStatus }) => basicDataStatus === 1);
