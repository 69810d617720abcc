import dayjs, { type Dayjs } from 'dayjs';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import { indexOn, labelsOf, timeOn, type TimeWheel } from './timeWheels';
import { WheelRow, type Wheels } from './WheelRow';

export type TimeWheels = {
  /** What stands inside the band at this moment. */
  getValue: () => Dayjs;
};

export type TimePickerProps = {
  ref?: Ref<TimeWheels>;
  /** The first year and the last. */
  yearRange?: readonly [number, number];
  showYear?: boolean;
  showMonth?: boolean;
  showDay?: boolean;
  /** The default of the next three. */
  showTime?: boolean;
  showHour?: boolean;
  showMinute?: boolean;
  showSecond?: boolean;
  minuteStep?: number;
  secondStep?: number;
  /** The wheels move to this time whenever it changes. Without it they show the present time at first. */
  value?: Dayjs;
  /** The parts without a wheel are those of `value`. */
  onChange?: (time: Dayjs) => void;
};

export function TimePicker({
  ref,
  yearRange = [2020, 2030],
  showYear = true,
  showMonth = true,
  showDay = true,
  showTime = false,
  showHour = showTime,
  showMinute = showTime,
  showSecond = showTime,
  minuteStep = 1,
  secondStep = 1,
  value,
  onChange,
}: TimePickerProps) {
  const [given, setGiven] = useState(() => (value?.isValid() ? value : dayjs()));
  const [turned, setTurned] = useState<Dayjs | null>(null);
  if (value?.isValid() && !value.isSame(given)) {
    setGiven(value);
    setTurned(null);
  }
  const time = turned ?? given;

  // A year outside the range stands among the others for as long as it is the given one.
  const firstYear = Math.min(yearRange[0], given.year());
  const years = Math.max(yearRange[1], given.year()) - firstYear + 1;
  const minutes = Math.floor(60 / minuteStep);
  const seconds = Math.floor(60 / secondStep);
  const all: (TimeWheel & { shown: boolean })[] = [
    { shown: showYear, unit: 'year', name: '年', first: firstYear, count: years },
    { shown: showMonth, unit: 'month', name: '月', first: 0, count: 12 },
    { shown: showDay, unit: 'date', name: '日', first: 1, count: time.daysInMonth() },
    { shown: showHour, unit: 'hour', name: '时', first: 0, count: 24 },
    { shown: showMinute, unit: 'minute', name: '分', first: 0, count: minutes, step: minuteStep },
    { shown: showSecond, unit: 'second', name: '秒', first: 0, count: seconds, step: secondStep },
  ];
  const wheels = all.filter(({ shown }) => shown);
  const selected = wheels.map((wheel) => indexOn(wheel, time));

  const row = useRef<Wheels>(null);
  useImperativeHandle(ref, () => ({
    getValue: () => timeOn(wheels, row.current?.getIndexes() ?? selected, time),
  }));

  return (
    <WheelRow
      ref={row}
      columns={wheels.map((wheel, place) => ({
        name: wheel.name,
        labels: labelsOf(wheel),
        selectedIndex: selected[place],
        // Twice as many digits as the others.
        share: wheel.unit === 'year' ? 1.6 : 1,
      }))}
      onRest={(indexes) => {
        if (indexes.every((index, place) => index === selected[place])) return;
        const next = timeOn(wheels, indexes, time);
        setTurned(next);
        onChange?.(next);
      }}
    />
  );
}
