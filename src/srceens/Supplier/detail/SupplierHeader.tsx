import { StyleSheet, Text, View } from 'react-native';

import { enabledStates } from '@/components/Status/enabledStates';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { panel, space, text } from '@/components/theme';

import type { SectionProps } from './types';

export function SupplierHeader({ detail }: SectionProps) {
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Text style={styles.name}>{detail.supplierName}</Text>
        <StatusWrapper options={enabledStates} value={detail.status ?? 0} />
      </View>
      <Text style={text.note}>{detail.supplierCode}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginHorizontal: space.m, padding: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flex: 1 },
});
