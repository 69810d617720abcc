import { router } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { panel, space, text } from '@/components/theme';
import type { PayableBill } from '@/services/financecenter/payableBill';

import { BillHead } from '../BillHead';

type Props = { bills: PayableBill[]; isChoice: boolean };

/** What is paid. A tap shows the bill, or the first of several. */
export function BillsCard({ bills, isChoice }: Props) {
  const [first] = bills;
  const open = () =>
    router.push({
      pathname: '/reconciliationPayable/detail/[id]',
      params: { id: first.id, isBeingPaid: 'true' },
    });
  return (
    <Pressable role="button" onPress={open} style={styles.space}>
      {isChoice ? (
        <View style={styles.card}>
          <Text style={text.strong}>已选账单({bills.length})</Text>
          <Text style={text.link}>{bills.map(({ billNum }) => billNum).join(' 、 ')}</Text>
        </View>
      ) : (
        <BillHead bill={first} isLink />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  space: { marginBottom: space.s },
  card: { ...panel, marginHorizontal: space.m, padding: space.m },
});
