import { StyleSheet, Text, View } from 'react-native';

import { space, text } from '@/components/theme';

type Props = { title: string; amount?: number | string | null; isStrong?: boolean };

/** An amount that is worked out, beside the fields for those that are typed. */
export function AmountRow({ title, amount, isStrong = false }: Props) {
  return (
    <View style={styles.row}>
      <Text style={isStrong ? strongTitle : text.note}>{title}</Text>
      <Text style={text.small}>{amount || amount === 0 ? amount : '-'}</Text>
    </View>
  );
}

export const strongTitle = { ...text.small, fontWeight: 'bold' } as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.m,
    minHeight: 48,
  },
});
