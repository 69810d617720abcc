import { StyleSheet, Text } from 'react-native';

import { color, radius, space, text } from '@/components/theme';

/** What the customer wrote: `<OrderCardRemark data={order.remark} />`. Nothing without a text. */
export function OrderCardRemark({ data }: { data?: string | null }) {
  return data ? <Text style={styles.remark}>备注: {data}</Text> : null;
}

const styles = StyleSheet.create({
  remark: {
    ...text.small,
    padding: space.s,
    borderRadius: radius.m,
    backgroundColor: 'rgba(255, 153, 0, 0.08)',
    color: color.warning,
  },
});
