import { ModalPicker } from '@/components/Picker/ModalPicker';

import type { Choice, FieldSheetProps } from './types';
import { useField } from './useField';

/** Writes the chosen value; into a field that holds a record, the label as well. */
export function SelectSheet({ name, title, options, onConfirm, ...sheet }: FieldSheetProps) {
  const { value: held, setValue } = useField<Choice>(name);
  const isRecord = typeof held === 'object' && held !== null;
  return (
    <ModalPicker
      {...sheet}
      title={title}
      options={options}
      value={[isRecord ? held.value : held]}
      onOk={(_values, chosen) => {
        if (onConfirm) return onConfirm(chosen);
        const [{ label, value }] = chosen;
        setValue(isRecord ? { label, value } : value);
      }}
    />
  );
}
