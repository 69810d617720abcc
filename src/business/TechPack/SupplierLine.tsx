import { StyleSheet, Text } from 'react-native';

import { color, text } from '@/components/theme';

import { supplierText } from './supplierText';

type Props = { supplierCode?: string | null; supplierName?: string | null };

export function SupplierLine({ supplierCode, supplierName }: Props) {
  return (
    <Text style={text.small}>
      <Text style={styles.label}>供应商：</Text>
      {supplierText(supplierCode, supplierName)}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { color: color.secondary },
});
