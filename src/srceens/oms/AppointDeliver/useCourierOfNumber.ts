import { useEffect, useState } from 'react';
import { useWatch, type UseFormReturn } from 'react-hook-form';

import { postExpressBirdAppserviceLogisticCodeDistinguish } from '@/services/oms/expressBirdAppservice';

import type { AppointForm } from './appointForm';

const pause = 300;

/** Names the courier of the tracking number, once nobody types any more. */
export function useCourierOfNumber({ control, getValues, setValue }: UseFormReturn<AppointForm>) {
  const logisticCode = useWatch({ control, name: 'expressNumber' });
  const [stored] = useState(logisticCode);
  useEffect(() => {
    if (!logisticCode) return;
    // The courier of a stored number may have been chosen.
    if (logisticCode === stored && getValues('expressCompany')) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const before = getValues('expressCompany');
      const company = await postExpressBirdAppserviceLogisticCodeDistinguish(
        { logisticCode },
        { isQuiet: true },
      ).catch(() => null);
      // Somebody may have chosen a company meanwhile.
      const isOpen = isCurrent && getValues('expressCompany') === before;
      if (isOpen && typeof company === 'string' && company) setValue('expressCompany', company);
    }, pause);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [logisticCode, stored, getValues, setValue]);
}
