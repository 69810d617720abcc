import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { pressedIf } from '@/components/Button/pressedIf';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';

import { monthOf, otherMonth, weeksOf } from './days';

type Props = {
  /** "2027-03". */
  month: string;
  onMonth: (month: string) => void;
  /** A day, such as "2027-03-01". So are all others below. */
  today: string;
  chosen: string;
  dotted: ReadonlySet<string>;
  onChoose: (day: string) => void;
};

const weekdays = ['日', '一', '二', '三', '四', '五', '六'];

/** A month by its days, of which one is chosen and some have a dot. */
export function MonthCalendar({ month, onMonth, today, chosen, dotted, onChoose }: Props) {
  const turn = (name: string, steps: number) => (
    <Pressable
      role="button"
      aria-label={name}
      onPress={() => onMonth(otherMonth(month, steps))}
      style={styles.turn}
    >
      <Icon
        name={steps < 0 ? 'a-jiantoua0zuojiantou' : 'a-jiantoua1youjiantou'}
        size={16}
        color={color.secondary}
      />
    </Pressable>
  );
  return (
    <View style={styles.calendar}>
      <View style={styles.row}>
        {turn('上个月', -1)}
        <Text role="heading" style={styles.title}>
          {month.replace('-', '年 ')}月
        </Text>
        {turn('下个月', 1)}
      </View>
      <View style={styles.row}>
        {weekdays.map((name) => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      {weeksOf(month).map((week) => (
        <View key={week[0]} style={styles.row}>
          {week.map((day) => (
            <Day
              key={day}
              day={day}
              isChosen={day === chosen}
              isToday={day === today}
              isOutside={monthOf(day) !== month}
              hasDot={dotted.has(day) || day === chosen}
              onPress={() => onChoose(day)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

type DayProps = {
  day: string;
  isChosen: boolean;
  isToday: boolean;
  isOutside: boolean;
  hasDot: boolean;
  onPress: () => void;
};

function Day({ day, isChosen, isToday, isOutside, hasDot, onPress }: DayProps) {
  return (
    <Pressable
      role="button"
      aria-label={day}
      {...pressedIf(isChosen)}
      onPress={onPress}
      style={styles.cell}
    >
      <View style={[styles.day, isChosen && styles.chosen]}>
        <Text
          style={[
            text.body,
            isOutside && styles.outside,
            isToday && styles.today,
            isChosen && styles.chosenText,
          ]}
        >
          {Number(day.slice(8))}
        </Text>
        {hasDot && <View testID="due" style={[styles.dot, isChosen && styles.chosenDot]} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: space.s, paddingBottom: space.s },
  row: { flexDirection: 'row', alignItems: 'center' },
  turn: { alignItems: 'center', justifyContent: 'center', width: 48, height: 44 },
  title: { ...text.title, flex: 1, textAlign: 'center' },
  weekday: { ...text.note, flex: 1, textAlign: 'center' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 44 },
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 38,
    height: 38,
    borderRadius: 19,
  },
  outside: { color: color.faint },
  today: { fontWeight: 'bold', color: color.primary },
  chosen: { backgroundColor: color.primary },
  chosenText: { color: color.white },
  dot: {
    position: 'absolute',
    bottom: 3,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: color.remove,
  },
  chosenDot: { backgroundColor: color.white },
});
