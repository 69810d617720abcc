import { router } from 'expo-router';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Picture } from '@/components/Attachment/Picture';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Empty } from '@/components/Empty/Empty';
import { Icon } from '@/components/Icon/Icon';
import { Fact } from '@/components/Text/Fact';
import { color, panel, space, text } from '@/components/theme';
import { Rings } from '@/components/Timeline/Rings';
import type { DeliveryRecord } from '@/services/oms/productionFollowUp';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT, formatText } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

import { KnownState } from './KnownState';
import { approvalStates, receivedStates } from './status';

/** The appointments that were made to deliver the goods. */
export function DeliveryLog({ deliveries }: { deliveries: DeliveryRecord[] }) {
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={styles.card}>
        {deliveries.length === 0 && <Empty />}
        <Rings data={deliveries}>{(delivery) => <Delivery delivery={delivery} />}</Rings>
      </View>
    </ScrollView>
  );
}

function Delivery({ delivery }: { delivery: DeliveryRecord }) {
  const id = delivery.scheduledReleaseId;
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.time}>{phoneTime(delivery.creationTime, DATE_TIME_FORMAT)}</Text>
        <KnownState value={delivery.status} options={approvalStates} />
        <KnownState value={delivery.receivedStatus} options={receivedStates} />
      </View>
      <Fact label="操作人: " value={delivery.initiator} />
      <Fact label="预约送货数量: " value={formatText(delivery.scheduledQuantity)} />
      <Fact label="签收数量: " value={formatText(delivery.receivedQuantity)} />
      {Boolean(delivery.remark) && (
        <Fact label="备注: " value={delivery.remark} valueStyle={styles.remark} />
      )}
      <Text style={text.note}>图片: </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <Picture list={asList(delivery.filePaths)} />
      </ScrollView>
      <SmallPressable
        role="link"
        hitSlop={space.s}
        onPress={() => router.push({ pathname: '/oms/appointDeliver/detail/[id]', params: { id } })}
        style={styles.link}
      >
        <Text style={[text.small, styles.linkText]}>查看送货详情</Text>
        <Icon name="a-jiantoua1youjiantou" size={12} color={color.primary} />
      </SmallPressable>
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.m, paddingBottom: space.m },
  card: { ...panel, padding: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  time: { ...text.note, flex: 1 },
  remark: { color: color.remove },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: space.xs },
  linkText: { color: color.primary },
});
