import { useRef, type Ref } from 'react';

import { Loaded } from '@/components/Empty/Loaded';
import type { ModalHandle } from '@/components/Sheet/ModalLayer';
import { SheetFrame } from '@/components/Sheet/SheetFrame';
import { Toast } from '@/components/Toast/Toast';
import type { Load } from '@/utils/useLoad';

import { MultiWheelPicker, valuesOf, type OptionWheels } from './MultiWheelPicker';
import type { ChosenOption, PickerOption } from './options';
import { PickerHeader } from './PickerHeader';

type Choice<Option extends PickerOption> = (
  values: Option['value'][],
  items: ChosenOption<Option>[],
) => unknown;

type Props<Option extends PickerOption> = {
  ref?: Ref<ModalHandle>;
  visible: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose: (visible: false) => void;
  title?: string;
  options?: Option[];
  /** What brings the options: until then there are no wheels, but the wait or a way to ask again. */
  load?: Load;
  /** Where the wheels start, one value for each level. */
  value?: readonly unknown[];
  /** Gets what was chosen, from the top level down. The sheet closes by itself. */
  onOk: Choice<Option>;
  onChange?: Choice<Option>;
};

export function ModalPicker<Option extends PickerOption>({
  title = '请选择',
  options = [],
  load,
  value,
  onOk,
  onChange,
  ...sheet
}: Props<Option>) {
  const wheels = useRef<OptionWheels<Option>>(null);
  const confirm = async (close: () => void) => {
    if (!wheels.current) return;
    const items = wheels.current.getValueItem();
    if (items.length === 0) {
      Toast.warn('暂无选择数据');
      return;
    }
    const done = onOk(valuesOf(items), items);
    close();
    await done;
  };
  const drawWheels = () => (
    <MultiWheelPicker ref={wheels} options={options} value={value} onChange={onChange} />
  );
  return (
    <SheetFrame
      {...sheet}
      title={title}
      dimTime={500}
      renderHeader={(close) => (
        <PickerHeader title={title} onCancel={close} onConfirm={() => confirm(close)} />
      )}
    >
      {load ? <Loaded load={load}>{drawWheels}</Loaded> : drawWheels()}
    </SheetFrame>
  );
}
