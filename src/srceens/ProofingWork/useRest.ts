import { useEffect, useState } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';

/**
 * A saved form stays open, and its buttons rest until something in it changes: another tap would save the
 * same a second time.
 */
export function useRest<Values extends FieldValues>({ subscribe }: UseFormReturn<Values>) {
  const [isResting, setResting] = useState(false);
  useEffect(
    () => subscribe({ formState: { values: true }, callback: () => setResting(false) }),
    [subscribe],
  );
  return { isResting, rest: () => setResting(true) };
}
