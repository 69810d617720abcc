import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { PickerHeader } from '@/components/Picker/PickerHeader';
import { TimePicker, type TimeWheels } from '@/components/Picker/TimePicker';
import { SheetFrame } from '@/components/Sheet/SheetFrame';
import { color, radius, space, text } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';

import {
  isInOrder,
  rangeAround,
  timeOf,
  withSide,
  type StageKind,
  type StageRange,
} from './stageRange';

type Props = {
  /** Two days, or a slot of a day in steps of half an hour. */
  kind: StageKind;
  title?: string;
  visible: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose: (visible: false) => void;
  /** Gets both ends as "YYYY-MM-DD" or "HH:mm". The sheet closes by itself. */
  onOk: (range: StageRange) => unknown;
};

const sides = ['start', 'end'] as const;

/**
 * Asks for a start and an end. It opens again on what was chosen last, confirmed or not:
 * `<StageTimePicker kind="time" visible={isOpen} onClose={setOpen} onOk={([start, end]) => …} />`.
 */
export function StageTimePicker({ kind, title = '请选择', visible, onClose, onOk }: Props) {
  const [range, setRange] = useState(() => rangeAround(kind, dayjs()));
  const [side, setSide] = useState<'start' | 'end'>('start');
  const wheels = useRef<TimeWheels>(null);

  /** Takes over what the wheels show at this moment. They report it only when they have come to rest. */
  const readWheels = () => {
    const now = wheels.current ? withSide(kind, range, side, wheels.current.getValue()) : range;
    setRange(now);
    return now;
  };
  const confirm = async (close: () => void) => {
    const chosen = readWheels();
    if (!isInOrder(chosen)) {
      Toast.warn('结束时间必须大于开始时间');
      return;
    }
    const done = onOk(chosen);
    close();
    await done;
  };
  return (
    <SheetFrame
      title={title}
      visible={visible}
      onClose={onClose}
      renderHeader={(close) => (
        <PickerHeader title={title} onCancel={close} onConfirm={() => confirm(close)} />
      )}
    >
      <View style={styles.range}>
        {sides.map((name, index) => (
          <Pressable
            key={name}
            role="radio"
            aria-checked={name === side}
            aria-label={`${index === 0 ? '开始时间' : '结束时间'} ${range[index]}`}
            onPress={() => {
              readWheels();
              setSide(name);
            }}
            style={[styles.box, name === side && styles.active]}
          >
            <Text style={name === side ? text.body : text.muted}>{range[index]}</Text>
          </Pressable>
        ))}
        <View style={styles.dash} />
      </View>
      <TimePicker
        // Wheels of its own for each side: those of the other may still be turning.
        key={side}
        ref={wheels}
        showYear={kind === 'date'}
        showMonth={kind === 'date'}
        showDay={kind === 'date'}
        showTime={false}
        showHour={kind === 'time'}
        showMinute={kind === 'time'}
        minuteStep={30}
        value={timeOf(kind, range[side === 'start' ? 0 : 1])}
        onChange={(time) => setRange(withSide(kind, range, side, time))}
      />
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  range: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xl,
    marginHorizontal: space.m,
    marginBottom: space.m,
  },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  active: { backgroundColor: 'rgba(0, 88, 255, 0.2)' },
  dash: { position: 'absolute', width: space.s, height: 1, backgroundColor: color.secondary },
});
