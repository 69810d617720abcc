import { StyleSheet, Text } from 'react-native';

import { color, fontSize } from '@/components/theme';

import { supplierText } from './supplierText';

type Props = { supplierCode?: string | null; supplierName?: string | null };

export function SupplierLine({ supplierCode, supplierName }: Props) {
  return (
    <Text style={styles.text}>
      <Text style={styles.label}>供应商：</Text>
      {supplierText(supplierCode, supplierName)}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: fontSize.small, lineHeight: 20, color: color.text },
  label: { color: color.secondary },
});
