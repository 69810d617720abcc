import type { Dayjs } from 'dayjs';
import { useRef, useState, type Ref } from 'react';

import type { ModalHandle } from '@/components/Sheet/ModalLayer';
import { SheetFrame } from '@/components/Sheet/SheetFrame';

import { PickerHeader } from './PickerHeader';
import { TimePicker, type TimePickerProps, type TimeWheels } from './TimePicker';

type Props = Omit<TimePickerProps, 'ref'> & {
  ref?: Ref<ModalHandle>;
  visible: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose: (visible: false) => void;
  title?: string;
  /** Gets the time on the wheels. The sheet closes by itself. */
  onOk: (time: Dayjs) => unknown;
};

export function ModalTimePicker({
  ref,
  visible,
  onClose,
  title = '请选择',
  onOk,
  ...picker
}: Props) {
  const wheels = useRef<TimeWheels>(null);
  const confirm = async (close: () => void) => {
    const done = wheels.current && onOk(wheels.current.getValue());
    close();
    await done;
  };
  return (
    <SheetFrame
      ref={ref}
      visible={visible}
      onClose={onClose}
      title={title}
      renderHeader={(close) => (
        <PickerHeader title={title} onCancel={close} onConfirm={() => confirm(close)} />
      )}
    >
      <OpenedTimePicker ref={wheels} {...picker} />
    </SheetFrame>
  );
}

/** Starts on the `value` of the moment in which the sheet opened, however often its owner is redrawn. */
function OpenedTimePicker({ value, ...picker }: TimePickerProps) {
  const [start] = useState(value);
  return <TimePicker {...picker} value={start} />;
}
