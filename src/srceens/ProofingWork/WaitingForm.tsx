import { StyleSheet, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { space } from '@/components/theme';
import type { together } from '@/utils/together';

import { OrderHeader } from './OrderHeader';

type Props = { proofingOrderId: string; load: ReturnType<typeof together> };

/** Stands in for a form until all that fills it is there. */
export function WaitingForm({ proofingOrderId, load }: Props) {
  return (
    <View style={styles.page}>
      {/* After a failure the header might offer a second retry. */}
      {!load.failure && <OrderHeader proofingOrderId={proofingOrderId} />}
      <Loaded load={load}>{() => <Empty />}</Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingHorizontal: space.m } });
