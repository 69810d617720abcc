import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { color, fontSize, radius, space } from '@/components/theme';

import { supplierText } from './supplierText';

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
        <Text numberOfLines={1} style={styles.supplier}>
          <Text style={styles.label}>供应商：</Text>
          {supplierText(supplierCode, supplierName)}
        </Text>
      </View>
      <View style={styles.body}>{children}</View>
      <Text style={styles.foot}>
        <Text style={styles.label}>备注：</Text>
        {remark || '-'}
      </Text>
    </View>
  );
}

const text = { fontSize: fontSize.small, lineHeight: 20, color: color.text } as const;

const styles = StyleSheet.create({
  card: { paddingHorizontal: space.m, borderRadius: radius.l, backgroundColor: color.white },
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
  title: {
    flexShrink: 0,
    maxWidth: 200,
    fontSize: fontSize.body,
    fontWeight: 'bold',
    color: color.text,
  },
  supplier: { ...text, flex: 1, marginLeft: space.m, textAlign: 'right' },
  label: { color: color.secondary },
  body: {
    paddingVertical: space.m,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.background,
  },
  foot: { ...text, paddingVertical: space.m },
});
