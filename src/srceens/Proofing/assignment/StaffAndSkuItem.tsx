import { StyleSheet, Text, View } from 'react-native';

import { color, fontSize, panel, space, text } from '@/components/theme';
import type { SkuQty } from '@/services/developecenter/proofingOrder';
import type { StaffOption } from '@/services/permissioncenter/amVirtualOrg';

import { NumberInput } from './NumberInput';
import { StaffFacts } from './StaffFacts';

type Props = {
  item: StaffOption;
  skuData: SkuQty[];
  onChange: (qty: number, skuIndex: number) => void;
};

/** Somebody's share of an order. */
export function StaffAndSkuItem({ item, skuData, onChange }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.person}>
        <View style={styles.badge}>
          <Text style={styles.initial}>{item.userName?.slice(0, 1)}</Text>
        </View>
        <Text style={styles.name}>{item.userName}</Text>
      </View>
      <StaffFacts person={item} />
      <View style={styles.line} />
      {skuData.map(({ sizeName, colorName, shapeName, qty }, index) => {
        const look = [colorName, shapeName].filter(Boolean).join(' / ');
        return (
          <View key={index} style={styles.sku}>
            <Text style={styles.size}>
              {sizeName} <Text style={text.note}>{look}</Text>
            </Text>
            <NumberInput
              label={[item.userName, sizeName, look].join(' ')}
              value={qty}
              onChange={(number) => onChange(number, index)}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.s, padding: space.m },
  person: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: color.primary,
  },
  initial: { fontSize: fontSize.body, color: color.white },
  name: { ...text.strong, flex: 1 },
  line: { height: 1, backgroundColor: color.background },
  sku: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 44 },
  size: { ...text.body, flex: 1 },
});
