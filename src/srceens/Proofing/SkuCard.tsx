import { StyleSheet, Text, View } from 'react-native';

import { CardLayout } from '@/components/InfoCard/CardLayout';
import { color, space, text } from '@/components/theme';
import type { ProofingSku } from '@/services/developecenter/proofingOrder';

import { colorAndSize } from './texts';

/** How many of each SKU are to be made. */
export function SkuCard({ skus }: { skus: ProofingSku[] }) {
  return (
    <CardLayout title="打样SKU" layoutCustomStyle={styles.card}>
      <View style={[styles.row, styles.header]}>
        <Text style={[styles.wide, styles.title]}>SKU</Text>
        <Text style={[styles.wide, styles.title]}>颜色/尺码</Text>
        <Text style={[styles.quantity, styles.title]}>打样数量</Text>
      </View>
      {skus.map((sku, index) => (
        <View key={sku.id ?? index} style={styles.row}>
          <Text style={styles.wide}>{sku.skuCode}</Text>
          <Text style={styles.wide}>{colorAndSize(sku)}</Text>
          <Text style={styles.quantity}>{sku.qty}</Text>
        </View>
      ))}
    </CardLayout>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: space.s },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    marginHorizontal: space.m,
    paddingVertical: space.s,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  header: { borderTopWidth: 0, paddingTop: 0 },
  title: { color: color.secondary },
  wide: { ...text.small, flex: 1, minWidth: 0 },
  quantity: { ...text.small, width: 56, textAlign: 'center' },
});
