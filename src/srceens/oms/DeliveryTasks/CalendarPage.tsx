import { router } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { RetryLine } from '@/components/Empty/RetryLine';
import { Icon } from '@/components/Icon/Icon';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { color, radius, space, text } from '@/components/theme';
import {
  getReceiveOrderCenterCalendarByMonthAndDay,
  postReceiveOrderCenterQueryCalendarOrderData,
} from '@/services/oms/receiveOrderCenter';
import { asList } from '@/utils/asList';
import { phoneTime } from '@/utils/phoneTime';
import { useLoad } from '@/utils/useLoad';

import { daysAgo, monthOf } from './days';
import { MonthCalendar } from './MonthCalendar';
import { TaskCard } from './TaskCard';
import { useToday } from './useToday';

/** Which goods a supplier has to deliver, day by day. */
export function CalendarPage() {
  const today = useToday();
  const [chosen, setChosen] = useState(today);
  const [month, setMonth] = useState(monthOf(today));
  const [year, number] = month.split('-').map(Number);
  const due = useLoad(getReceiveOrderCenterCalendarByMonthAndDay, { year, month: number });
  const tasks = useLoad(postReceiveOrderCenterQueryCalendarOrderData, { deliveryDate: chosen });
  const dueDays = asList(due.data).map(({ expectDeliveryDate }) => phoneTime(expectDeliveryDate));
  return (
    <Layout
      leftExtra={<BackIcon />}
      centerExtra="日历"
      rightExtra={
        <SmallPressable
          role="button"
          aria-label="搜索"
          onPress={() => router.push('/oms/searchTask')}
        >
          <Icon name="sousuo" color={color.secondary} />
        </SmallPressable>
      }
      scroll={false}
    >
      <MonthCalendar
        month={month}
        onMonth={setMonth}
        today={today}
        chosen={chosen}
        dotted={new Set(dueDays)}
        onChoose={(day) => {
          setChosen(day);
          setMonth(monthOf(day));
        }}
      />
      {due.failure && !due.isLoading && <RetryLine onRetry={due.reload} />}
      <ScrollView style={styles.panel} contentContainerStyle={styles.tasks}>
        <Heading days={daysAgo(chosen, today) ?? 0} />
        <Loaded load={tasks}>
          {(list) =>
            asList(list).length > 0 ? (
              asList(list).map((task, index) => <TaskCard key={index} item={task} />)
            ) : (
              <Empty />
            )
          }
        </Loaded>
      </ScrollView>
    </Layout>
  );
}

/** How far away the chosen day is. */
function Heading({ days }: { days: number }) {
  const [count, words] =
    days === 0
      ? ['今日', '交付任务']
      : [Math.abs(days), days > 0 ? '天前交付任务' : '天后交付任务'];
  return (
    <View role="heading" style={styles.heading}>
      <Text style={styles.count}>{count}</Text>
      <Text style={text.title}>{words}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.white,
  },
  tasks: { flexGrow: 1, padding: space.m },
  heading: { flexDirection: 'row', gap: space.xs },
  count: { ...text.title, color: color.primary },
});
