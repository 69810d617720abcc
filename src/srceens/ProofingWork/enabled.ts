import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';
import { asList } from '@/utils/asList';

/** The values of a dictionary that can still be chosen. */
export const enabled = (rows: BasicDataItem[] | null | undefined): BasicDataItem[] =>
  asList(rows).filter(({ basicDataStatus }) => basicDataStatus === 1);
