import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { color, panel, space, text } from '@/components/theme';

import { codedSupplier } from './codedSupplier';

type Props = {
  title?: string | null;
  /** The place in the list, from 1. */
  number?: number;
  line: { supplierCode?: string | null; supplierName?: string | null; remark?: string | null };
  children: ReactNode;
};

/** One line of a cost list: what it is and who does it, the figures, a remark. */
export function CostCard({ title, number, line, children }: Props) {
  const { supplierCode, supplierName, remark } = line;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {number !== undefined && (
          <View style={styles.badge}>
            <Text style={styles.number}>{number}</Text>
          </View>
        )}
        <Text numberOfLines={1} style={styles.title}>
          {title || '-'}
        </Text>
        <Fact
          label="供应商："
          value={codedSupplier(supplierCode, supplierName)}
          numberOfLines={1}
          style={styles.supplier}
        />
      </View>
      <View style={styles.body}>{children}</View>
      <Fact label="备注：" value={remark} style={styles.foot} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, paddingHorizontal: space.m },
  head: { flexDirection: 'row', alignItems: 'center', height: 48 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 18,
    height: 18,
    marginRight: space.s,
    paddingHorizontal: space.xs,
    borderRadius: 9,
    backgroundColor: color.primary,
  },
  number: { fontSize: 10, lineHeight: 14, fontWeight: '600', color: color.white },
  title: { ...text.strong, flexShrink: 0, maxWidth: 200 },
  supplier: { flex: 1, marginLeft: space.m, textAlign: 'right' },
  body: {
    paddingVertical: space.m,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.background,
  },
  foot: { paddingVertical: space.m },
});
