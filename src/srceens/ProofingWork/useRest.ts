import { useEffect, useRef, useState } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';

/**
 * A saved form stays open, and its buttons rest until something in it changes: another tap would save the
 * same a second time.
 */
export function useRest<Values extends FieldValues>({ subscribe }: UseFormReturn<Values>) {
  const [isResting, setResting] = useState(false);
  const changes = useRef(0);
  useEffect(() => {
    const callback = () => {
      changes.current += 1;
      setResting(false);
    };
    return subscribe({ formState: { values: true }, callback });
  }, [subscribe]);
  return {
    isResting,
    /** What is typed while the call is on its way isn't saved by it. */
    restAfter: async (save: () => Promise<unknown>) => {
      const before = changes.current;
      await save();
      setResting(changes.current === before);
    },
  };
}
