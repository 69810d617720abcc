import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { color, fontSize, radius, space, text } from '@/components/theme';

import { Figures } from './Figures';

type Props = {
  name?: string | null;
  amount?: number | string | null;
  figures: { label: string; value: ReactNode }[];
  /** What belongs to this kind of fee alone. */
  children?: ReactNode;
};

/** A line of a sheet with all its figures, as the platform sends them. */
export function FeeDetail({ name, amount, figures, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.amount}>{amount}</Text>
      </View>
      <View style={styles.body}>
        <Image source={require('../../../../assets/base.png')} style={styles.picture} />
        <View style={styles.facts}>
          <Figures figures={figures} />
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: radius.l,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    height: 48,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  name: { ...text.strong, flex: 1 },
  amount: { fontSize: fontSize.body, color: color.remove },
  body: { flexDirection: 'row', gap: space.m, paddingVertical: space.m },
  picture: { width: 80, height: 80, borderRadius: radius.m },
  facts: { flex: 1 },
});
