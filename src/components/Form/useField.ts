import { useFormContext, useWatch } from 'react-hook-form';

/**
 * One field of the form around. Only a change of its value redraws the caller. It isn't registered: where a
 * form holds nothing, a registered field takes what stood there first, be it of a row that was removed.
 */
export function useField<Value>(name: string) {
  const { setValue } = useFormContext();
  const value: unknown = useWatch({ name });
  return {
    value: value as Value | null | undefined,
    setValue: (next: Value) => setValue(name, next),
  };
}
