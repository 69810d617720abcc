import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { Tags } from '@/components/Card/Tags';
import { Icon } from '@/components/Icon/Icon';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { color, panel, space, text } from '@/components/theme';
import type { PayableBill } from '@/services/financecenter/payableBill';
import { formatText } from '@/utils/format';

import { payableStore } from './payableStore';
import { billStates } from './status';

type Props = {
  bill: PayableBill;
  /** The card leads to the bill. */
  isLink?: boolean;
};

/** Which bill it is, and its state. */
export function BillHead({ bill, isLink = false }: Props) {
  const labels = useStore(payableStore, (known) => known.labels[bill.id]);
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Text numberOfLines={2} style={styles.name}>
          {formatText(bill.billName)}
        </Text>
        <StatusWrapper value={bill.auditStatus} options={billStates} />
        {isLink && <Icon name="youlayou" size={16} color={color.secondary} />}
      </View>
      <Text style={text.note}>{formatText(bill.billNum)}</Text>
      {labels?.length > 0 && (
        <View style={styles.labels}>
          <Tags labels={labels} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginHorizontal: space.m, padding: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flex: 1 },
  labels: { marginTop: space.s },
});
