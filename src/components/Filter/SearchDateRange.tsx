import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { ModalTimePicker } from '@/components/Picker/ModalTimePicker';
import { color, radius, space, text } from '@/components/theme';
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
      <Text style={text.body}>{title}</Text>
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
      <Text style={[text.body, !date && styles.placeholder]}>{date || placeholder}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  group: { gap: space.m },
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
  placeholder: { color: color.secondary },
});
