import { StyleSheet, Text, View } from 'react-native';

import { color, radius, space, text } from '@/components/theme';
import { formatDate } from '@/utils/format';

import { barsOf, consumedHours, planDuration, type TaskTimes } from './times';

/** The time that was planned for a task, above the time that it has taken. */
export function TimeLine({ data }: { data: TaskTimes }) {
  const bars = barsOf(data);
  return (
    <View style={styles.box}>
      <Head label="计划时间:" value={planDuration(data)} />
      <Bar share={bars.plan} fill={color.primary} />
      <Text style={text.note}>
        {timeOf(data.planStartTime)} 至 {timeOf(data.planEndTime)}
      </Text>
      <Head label="实际消耗:" value={consumedHours(data) ? data.timeConsuming! : '0小时'} />
      <Bar share={bars.actual} fill={bars.actualColor} />
      <Text style={text.note}>
        {timeOf(data.actualStartTime)} 至{' '}
        <Text style={{ color: bars.endColor }}>{timeOf(data.actualEndTime)}</Text>
      </Text>
    </View>
  );
}

function Head({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.head}>
      <Text style={text.note}>{label}</Text>
      <Text style={text.strong}>{value}</Text>
    </View>
  );
}

/** Filled to so many percent. */
function Bar({ share, fill }: { share: number; fill: string }) {
  return (
    <View style={styles.track}>
      <View style={[styles.fill, { width: `${share}%`, backgroundColor: fill }]} />
    </View>
  );
}

const timeOf = (time: string | null | undefined) => formatDate(time, 'MM-DD HH:mm');

const styles = StyleSheet.create({
  box: {
    justifyContent: 'space-between',
    height: 150,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: '#d1d6e8' },
  fill: { height: 6, borderRadius: 3 },
});
