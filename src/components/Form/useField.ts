import { useFormContext, useWatch } from 'react-hook-form';

/**
 * One field of the form around. Only a change of its value redraws the caller. It isn't registered: where the
 * form holds nothing, a registered field falls back to its first value, even to that of a removed row.
 */
export function useField<Value>(name: string) {
  const { setValue } = useFormContext();
  const value: unknown = useWatch({ name });
  return {
    value: value as Value | null | undefined,
    setValue: (next: Value) => setValue(name, next),
  };
}
