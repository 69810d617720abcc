import dayjs from 'dayjs';

import { ModalTimePicker } from '@/components/Picker/ModalTimePicker';
import { DATE_FORMAT, DATE_TIME_FORMAT } from '@/utils/format';

import type { FieldSheetProps } from './types';
import { useField } from './useField';

/** Writes the date as text, with the time of day if that was asked for. */
export function DateSheet({ name, title, showTime, visible, onClose }: FieldSheetProps) {
  const { value, setValue } = useField<string>(name);
  return (
    <ModalTimePicker
      visible={visible}
      onClose={onClose}
      title={title}
      showTime={showTime}
      value={value ? dayjs(value) : undefined}
      onOk={(time) => setValue(time.format(showTime ? DATE_TIME_FORMAT : DATE_FORMAT))}
    />
  );
}
