import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { panel, space, text } from '@/components/theme';
import type { PayableBill } from '@/services/financecenter/payableBill';

import { BillHead } from '../BillHead';

type Props = {
  bill: PayableBill;
  /** The numbers of several, of which `bill` is the first. */
  chosen?: string[];
};

/** What is paid. A tap shows the bill, or the first of several. */
export function BillsCard({ bill, chosen }: Props) {
  const open = () =>
    router.push({
      pathname: '/reconciliationPayable/detail/[id]',
      params: { id: bill.id, isBeingPaid: 'true' },
    });
  return (
    <Pressable role="button" onPress={open} style={styles.space}>
      {chosen ? (
        <View style={styles.card}>
          <Text style={text.strong}>已选账单({chosen.length})</Text>
          <Text style={text.link}>{chosen.join(' 、 ')}</Text>
        </View>
      ) : (
        <BillHead bill={bill} isLink />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  space: { marginBottom: space.s },
  card: { ...panel, marginHorizontal: space.m, padding: space.m },
});
