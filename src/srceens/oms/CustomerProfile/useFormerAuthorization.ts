import { useEffect } from 'react';
import { useWatch, type UseFormReturn } from 'react-hook-form';

import type { PartnerProfile } from '@/services/oms/partnerProfile';
import { useLoad } from '@/utils/useLoad';

import { authorizationFields, loadAuthorization } from './loadProfile';

type Form = UseFormReturn<PartnerProfile>;

/**
 * A profile without collaboration may have had it before. Once it is switched on, the fields that are still
 * empty get what was kept. A save waits for that: a new authorization would replace it.
 */
export function useFormerAuthorization(form: Form, before: PartnerProfile | null) {
  const isOn = useWatch({ control: form.control, name: 'associationStatuz' }) === true;
  const id = before && !before.associationStatuz && isOn ? before.id : null;
  const { data } = useLoad(loadAuthorization, id);
  useEffect(() => fillIn(form, data), [form, data]);
  return async () => {
    if (id === null || data !== undefined) return;
    const kept = await loadAuthorization(id).catch((failure) => {
      const { appInfoId, secret } = form.getValues();
      // Whoever has typed both needs nothing of what was kept.
      if (appInfoId && secret) return null;
      throw failure;
    });
    fillIn(form, kept);
  };
}

function fillIn(form: Form, kept: Awaited<ReturnType<typeof loadAuthorization>> | undefined) {
  for (const field of authorizationFields) {
    if (kept?.[field] && !form.getValues(field)) form.setValue(field, kept[field]);
  }
}
