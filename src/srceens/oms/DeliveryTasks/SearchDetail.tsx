import { StyleSheet, Text, View } from 'react-native';

import { VirtualList } from '@/components/BaseList/VirtualList';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { color, panel, space, text } from '@/components/theme';
import { postReceiveOrderCenterQueryCalendarOrderData } from '@/services/oms/receiveOrderCenter';
import { asList } from '@/utils/asList';
import { phoneTime } from '@/utils/phoneTime';
import { useLoad } from '@/utils/useLoad';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { daysAgo } from './days';
import { TaskCard } from './TaskCard';
import { useToday } from './useToday';

/** The deliveries that were searched, each with the days until it is due. */
export function SearchDetail() {
  const {
    containsKey = '',
    containsType,
    keyWord,
  } = useRouteTexts<'containsKey' | 'containsType' | 'keyWord'>();
  const today = useToday();
  const tasks = useLoad(postReceiveOrderCenterQueryCalendarOrderData, {
    containsType: Number(containsType) || 0,
    containsKey,
  });
  const found = asList(tasks.data);
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="交付任务" scroll={false}>
      {found.length > 0 ? (
        <VirtualList
          data={found}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={styles.card}
          initialNumToRender={10}
          renderItem={({ item }) => (
            <TaskCard
              item={item}
              keyWord={keyWord}
              extra={<Due days={daysAgo(phoneTime(item.expectDeliveryDate), today)} />}
            />
          )}
        />
      ) : (
        <View style={styles.card}>
          <Loaded load={tasks}>{() => <Empty />}</Loaded>
        </View>
      )}
    </Layout>
  );
}

/** In how many days goods are due. Those of today and of days before are red. */
function Due({ days }: { days: number | null }) {
  const words =
    days === null ? '-' : days === 0 ? '今日' : `${Math.abs(days)} ${days > 0 ? '日前' : '日后'}`;
  const isLater = days === null || days < 0;
  return (
    <View style={styles.due}>
      <Text style={[text.strong, { color: isLater ? color.primary : color.remove }]}>{words}</Text>
      <Text style={text.note}>交付</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, margin: space.m, paddingHorizontal: space.m },
  due: { alignItems: 'center' },
});
