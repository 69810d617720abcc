import { getCommonEnumData } from '@/services/developecenter/common';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

/** The name of a unit of measurement, once it is known. */
export function useMeasurementUnit(unit: number | null | undefined): string | undefined {
  const { data } = useLoad(getCommonEnumData, { type: 'SizeInstructeMeasurementUnitEnum' });
  return asList(data).find(({ value }) => value === unit)?.desc;
}
