import { ModalPicker } from '@/components/Picker/ModalPicker';
import type { ChosenOption, PickerOption } from '@/components/Picker/options';

import type { FieldSheetProps } from './types';
import { useField } from './useField';

/** Writes the list of chosen options, one for each level. */
export function CascaderSheet({ name, title, options, load, visible, onClose }: FieldSheetProps) {
  const { value, setValue } = useField<ChosenOption<PickerOption>[]>(name);
  return (
    <ModalPicker
      visible={visible}
      onClose={onClose}
      title={title}
      options={options}
      load={load}
      value={value?.map((option) => option.value)}
      onOk={(_values, chosen) => setValue(chosen)}
    />
  );
}
