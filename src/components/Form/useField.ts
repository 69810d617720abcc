import { useController } from 'react-hook-form';

/** One field of the form around. Only a change of this field redraws the caller. */
export function useField<Value>(name: string) {
  const {
    field: { value, onChange, onBlur },
  } = useController({ name });
  return {
    value: value as Value | null | undefined,
    setValue: onChange as (value: Value) => void,
    touch: onBlur,
  };
}
