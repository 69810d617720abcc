import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import {
  chosenOptions,
  columnsOf,
  pathTo,
  turn,
  type ChosenOption,
  type Path,
  type PickerOption,
} from './options';
import { WheelRow, type Wheels } from './WheelRow';

export type OptionWheels<Option extends PickerOption> = {
  /** What stands inside the band at this moment, from the top level down. */
  getValueItem: () => ChosenOption<Option>[];
};

type Props<Option extends PickerOption> = {
  ref?: Ref<OptionWheels<Option>>;
  options: Option[];
  /** Where the wheels start, one value for each level. */
  value?: readonly unknown[];
  onChange?: (values: Option['value'][], items: ChosenOption<Option>[]) => void;
};

/** One wheel for each level of the options. Each lists what lies under the choice of the one before. */
export function MultiWheelPicker<Option extends PickerOption>({
  ref,
  options,
  value = [],
  onChange,
}: Props<Option>) {
  // Until a wheel is turned, options that arrive late still start on `value`.
  const [turned, setTurned] = useState<Path | null>(null);
  const path = turned ?? pathTo(options, value);

  const wheels = useRef<Wheels>(null);
  useImperativeHandle(ref, () => ({
    getValueItem: () => chosenOptions(options, turn(path, wheels.current?.getIndexes() ?? path)),
  }));

  return (
    <WheelRow
      ref={wheels}
      columns={columnsOf(options, path).map((column, level) => ({
        name: `第${level + 1}列`,
        labels: column.map(({ label }) => label),
        selectedIndex: path[level],
      }))}
      onRest={(indexes) => {
        const next = turn(path, indexes);
        if (next === path) return;
        setTurned(next);
        const items = chosenOptions(options, next);
        onChange?.(valuesOf(items), items);
      }}
    />
  );
}

export function valuesOf<Option extends PickerOption>(items: ChosenOption<Option>[]) {
  return items.map(({ value }) => value as Option['value']);
}
