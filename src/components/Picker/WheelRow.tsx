import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { color, radius, space } from '@/components/theme';
import { useLater } from '@/utils/useLater';

import { rowHeight, spareHeight, WheelPicker, type Wheel } from './WheelPicker';

/** Wheels that haven't moved for so many milliseconds have come to rest. */
const restTime = 120;

export type Wheels = {
  /** The entry inside the band on each wheel at this moment, turning or not. */
  getIndexes: () => number[];
};

type Props = {
  ref?: Ref<Wheels>;
  columns: { name: string; labels: string[]; selectedIndex: number; share?: number }[];
  /** Called when all wheels have come to rest. */
  onRest: (indexes: number[]) => void;
};

/** Wheels side by side, with one band around what is chosen on them. */
export function WheelRow({ ref, columns, onRest }: Props) {
  const wheels = useRef<(Wheel | null)[]>([]);
  const getIndexes = () => columns.map((_, place) => wheels.current[place]?.getIndex() ?? 0);
  useImperativeHandle(ref, () => ({ getIndexes }));

  const tell = useRef(() => {});
  useEffect(() => {
    tell.current = () => onRest(getIndexes());
  });
  const later = useLater(true);

  return (
    <View style={styles.wheels}>
      <View style={styles.band} />
      {columns.map((column, place) => (
        <WheelPicker
          key={place}
          ref={(wheel) => {
            wheels.current[place] = wheel;
          }}
          {...column}
          onTurning={() => later(() => tell.current(), restTime)}
        />
      ))}
      <View style={[styles.veil, styles.above]} />
      <View style={[styles.veil, styles.below]} />
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', marginHorizontal: space.m, marginBottom: space.m },
  band: {
    position: 'absolute',
    top: spareHeight,
    left: 0,
    right: 0,
    height: rowHeight,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  veil: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: spareHeight,
    pointerEvents: 'none',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  above: { top: 0 },
  below: { bottom: 0 },
});
