import { useState } from 'react';

import { ModalPicker } from '@/components/Picker/ModalPicker';
import type { Option } from '@/services/types';

import { FieldRow } from './FieldRow';

type Props<Choice> = {
  label: string;
  /** Stands above the wheel. */
  title: string;
  options: Choice[];
  value?: Choice;
  onChange: (value: Choice) => void;
};

export function OptionRow<Choice extends Option>({
  label,
  title,
  options,
  value,
  onChange,
}: Props<Choice>) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <FieldRow label={label} value={value?.label} onPress={() => setOpen(true)} />
      <ModalPicker
        visible={isOpen}
        onClose={setOpen}
        title={title}
        options={options}
        value={[value?.value]}
        onOk={([chosen]) => onChange(options.find((option) => option.value === chosen)!)}
      />
    </>
  );
}
