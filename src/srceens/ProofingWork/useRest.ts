import { router, useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';

import { useRouteTexts } from '@/utils/useRouteTexts';

export type Rest = ReturnType<typeof useRest>;

/**
 * A saved form stays open, and its buttons rest until somebody changes something in it: another tap would
 * save the same a second time. The address keeps this for a page that is loaded anew. There the buttons rest even
 * if more was typed after the save: the page has lost that, and a tap would save what nobody has chosen.
 */
export function useRest<Values extends FieldValues>({ subscribe }: UseFormReturn<Values>) {
  const { isFocused } = useNavigation();
  const { saved } = useRouteTexts<'saved'>();
  const [isResting, setResting] = useState(Boolean(saved));
  const [isSaving, setSaving] = useState(false);
  useEffect(() => {
    const callback = ({ name }: { name?: string }) => {
      // Defaults that come late are set together, and name no field.
      if (name) setResting(false);
    };
    return subscribe({ formState: { values: true }, callback });
  }, [subscribe]);
  return {
    isResting,
    /** For the `FormBody`. */
    isSaving,
    restAfter: async (save: () => Promise<unknown>) => {
      setSaving(true);
      await save().finally(() => setSaving(false));
      setResting(true);
      // By now the address may be that of another page.
      if (isFocused()) router.setParams({ saved: 'true' });
    },
  };
}
