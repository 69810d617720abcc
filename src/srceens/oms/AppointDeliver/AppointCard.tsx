import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { Toast } from '@/components/Toast/Toast';
import { color, panel, radius, space, text } from '@/components/theme';
import {
  postScheduledReleaseIdCancelScheduled,
  type ScheduledReleaseRow,
} from '@/services/oms/scheduledRelease';
import { asList } from '@/utils/asList';
import { phoneTime } from '@/utils/phoneTime';
import { withCode } from '@/utils/text';
import { useSubmit } from '@/utils/useSubmit';

import { OrderCardFooter } from '../components/OrderCardFooter';
import { OrderCardGoods } from '../components/OrderCardGoods';
import { OrderCardRemark } from '../components/OrderCardRemark';
import { APPROVAL, approvalStates } from './model';

export function AppointCard({ listItem: appointment, onChanged }: RowProps<ScheduledReleaseRow>) {
  const { id, status, scheduledTypeDesc, creatorName } = appointment;
  const time = `${phoneTime(appointment.scheduledDate)} ${appointment.scheduledTimeSlot ?? ''}`;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.name}>
          <View style={styles.customer}>
            <Text style={styles.title}>{appointment.customerName}</Text>
            {Boolean(scheduledTypeDesc) && <Text style={styles.type}>{scheduledTypeDesc}</Text>}
          </View>
          <Text style={text.note}>{appointment.code}</Text>
        </View>
        <StatusWrapper value={status} options={approvalStates} />
      </View>
      {asList(appointment.productInfos).map((product, index) => (
        <OrderCardGoods
          key={index}
          data={{
            productImgUrl: product.productImgUrl,
            title: withCode(product.productCode, product.productName),
            scheduledQuantity: product.scheduledQuantity,
            creatorName,
          }}
        />
      ))}
      <OrderCardRemark data={appointment.remark} />
      <OrderCardFooter leftExtra={<Fact label="预约时间: " value={time.trim()} />}>
        {status === APPROVAL.WAITING && (
          <CancelButton
            id={id}
            onCancelled={() => onChanged({ ...appointment, status: APPROVAL.CANCELLED })}
          />
        )}
        {(status === APPROVAL.REJECTED || status === APPROVAL.CANCELLED) && (
          <ButtonWrapper
            onPress={() =>
              router.push({
                pathname: '/oms/appointDeliver/edit/[id]',
                params: { id, type: 'edit' },
              })
            }
          >
            重新预约
          </ButtonWrapper>
        )}
      </OrderCardFooter>
    </View>
  );
}

function CancelButton({ id, onCancelled }: { id: string; onCancelled: () => Promise<void> }) {
  const cancel = useSubmit(async () => {
    await postScheduledReleaseIdCancelScheduled({ id });
    Toast.success('撤销成功');
    await onCancelled();
  });
  return (
    <ButtonWrapper type="default" onPress={cancel}>
      撤销预约
    </ButtonWrapper>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.m, marginBottom: space.s, padding: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 1 },
  customer: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { ...text.strong, flexShrink: 1 },
  type: {
    ...text.note,
    flexShrink: 0,
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
    backgroundColor: color.background,
  },
});
