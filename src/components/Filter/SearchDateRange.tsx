import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ModalTimePicker } from '@/components/Picker/ModalTimePicker';
import { color, fontSize, radius, space } from '@/components/theme';
import { DATE_FORMAT } from '@/utils/format';

/** Start and end, each "YYYY-MM-DD" or empty. */
export type DateRange = [start: string, end: string];

type Props = {
  title: string;
  value?: DateRange;
  onChange: (range: DateRange) => void;
};

export function SearchDateRange({ title, value: [start, end] = ['', ''], onChange }: Props) {
  const [picking, setPicking] = useState<'start' | 'end' | null>(null);
  return (
    <View style={styles.group}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.range}>
        <DateBox date={start} placeholder="开始时间" onPress={() => setPicking('start')} />
        <Text style={styles.line}>-</Text>
        <DateBox date={end} placeholder="结束时间" onPress={() => setPicking('end')} />
      </View>
      <ModalTimePicker
        title={title}
        visible={picking !== null}
        onClose={() => setPicking(null)}
        onOk={(time) => {
          const date = time.format(DATE_FORMAT);
          onChange(picking === 'start' ? [date, end] : [start, date]);
        }}
      />
    </View>
  );
}

type BoxProps = { date: string; placeholder: string; onPress: () => void };

function DateBox({ date, placeholder, onPress }: BoxProps) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.box}>
      <Text style={[styles.date, !date && styles.placeholder]}>{date || placeholder}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  group: { gap: space.m },
  title: { fontSize: fontSize.body, color: color.text },
  range: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  line: { color: color.faint },
  box: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  date: { fontSize: fontSize.body, color: color.text },
  placeholder: { color: color.secondary },
});
