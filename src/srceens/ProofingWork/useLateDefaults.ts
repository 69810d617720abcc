import { isEmptyObject, pickBy } from 'es-toolkit';
import { useEffect } from 'react';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';

/**
 * Fills fields whose defaults come from the platform, once they are there. What somebody has chosen by
 * then stays, and so does what was cleared.
 */
export function useLateDefaults<Values extends FieldValues>(
  { getValues, setValues }: UseFormReturn<Values>,
  defaults: Partial<Values>,
): void {
  useEffect(() => {
    const missing = pickBy(
      defaults,
      (value, name) => value !== undefined && getValues(name as Path<Values>) === undefined,
    );
    if (!isEmptyObject(missing)) setValues(missing as Partial<Values>);
  });
}
