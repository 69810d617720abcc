import { delay } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { useWatch, type UseFormReturn } from 'react-hook-form';

import { postExpressBirdAppserviceLogisticCodeDistinguish } from '@/services/oms/expressBirdAppservice';

import type { AppointForm } from './appointForm';

const pause = 300;

/**
 * Fills in the courier of the tracking number after a pause in typing. A save has to await the returned function:
 * until then, a new number may stand beside the courier of the number before.
 */
export function useCourierOfNumber({ control, getValues, setValue }: UseFormReturn<AppointForm>) {
  const logisticCode = useWatch({ control, name: 'expressNumber' });
  const [stored] = useState(() => getValues(['expressNumber', 'expressCompany']));
  const search = useRef<Promise<void>>(undefined);
  useEffect(() => {
    if (!logisticCode) return;
    // The stored number keeps its stored courier, which somebody may have chosen. If the form names another courier
    // by now, that may have been found for another number, so the search runs again.
    const [number, courier] = stored;
    if (courier && logisticCode === number && getValues('expressCompany') === courier) return;
    let isCurrent = true;
    const find = async () => {
      await delay(pause);
      if (!isCurrent) return;
      const before = getValues('expressCompany');
      const company = await postExpressBirdAppserviceLogisticCodeDistinguish(
        { logisticCode },
        { isQuiet: true },
      ).catch(() => null);
      // Somebody may have chosen a company meanwhile.
      const isOpen = isCurrent && getValues('expressCompany') === before;
      if (isOpen && typeof company === 'string' && company) setValue('expressCompany', company);
    };
    search.current = find();
    return () => {
      isCurrent = false;
      search.current = undefined;
    };
  }, [logisticCode, stored, getValues, setValue]);
  return () => search.current;
}
