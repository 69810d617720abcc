import { getSysControlDetail } from '@/services/infrastructurecenter/sysControl';

import { useLoad } from './useLoad';

/** The record of one of the platform's controls; undefined until it is there. */
export function useGetSysControlDetail(ConfigKey: string) {
  return useLoad(getSysControlDetail, { ConfigKey }).data;
}

/** How many decimal places the platform wants numbers to have. */
export function useGetCache(): { numberOfDigits: number } {
  const digits = useGetSysControlDetail('GlobalAccuracyControl')?.sysControlConfigValue;
  return { numberOfDigits: Number(digits ?? 2) };
}
