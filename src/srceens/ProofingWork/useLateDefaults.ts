import { useEffect } from 'react';
import type { FieldValues, Path, PathValue, UseFormReturn } from 'react-hook-form';

/**
 * Fills fields whose defaults come from the platform, once they are there. What somebody has chosen by
 * then stays, and so does what was cleared.
 */
export function useLateDefaults<Values extends FieldValues>(
  { getValues, setValue }: UseFormReturn<Values>,
  defaults: Partial<Values>,
): void {
  useEffect(() => {
    for (const [field, value] of Object.entries(defaults)) {
      const name = field as Path<Values>;
      if (value !== undefined && getValues(name) === undefined) {
        setValue(name, value as PathValue<Values, Path<Values>>);
      }
    }
  });
}
