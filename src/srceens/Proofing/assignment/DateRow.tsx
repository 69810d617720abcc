import dayjs from 'dayjs';
import { useState } from 'react';

import { ModalTimePicker } from '@/components/Picker/ModalTimePicker';
import { DATE_FORMAT } from '@/utils/format';

import { FieldRow } from './FieldRow';

type Props = {
  label: string;
  /** Stands above the wheels. */
  title: string;
  /** "YYYY-MM-DD". */
  value: string;
  onChange: (value: string) => void;
};

export function DateRow({ label, title, value, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <FieldRow label={label} value={value} icon="a-tongyongaGrili" onPress={() => setOpen(true)} />
      <ModalTimePicker
        visible={isOpen}
        onClose={setOpen}
        title={title}
        value={dayjs(value)}
        onOk={(day) => onChange(day.format(DATE_FORMAT))}
      />
    </>
  );
}

export const today = () => dayjs().format(DATE_FORMAT);
