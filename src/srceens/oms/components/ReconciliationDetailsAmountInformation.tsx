import { StyleSheet, Text, View } from 'react-native';

import { space, text } from '@/components/theme';
import type { FinancialReconciliationStatement } from '@/services/oms/financialReconciliation';

const lines = [
  { label: '销售总金额:', field: 'storageAmount' },
  { label: '退款总金额:', field: 'outboundAmount' },
  { label: '其它应收金额:', field: 'otherReceivablesAmount' },
  { label: '客户预付款:', field: 'advancePayment' },
] as const;

type Props = { data: Pick<FinancialReconciliationStatement, (typeof lines)[number]['field']> };

/** Of what the total of a statement is made. An amount that the platform doesn't send has no line. */
export function ReconciliationDetailsAmountInformation({ data }: Props) {
  return (
    <View style={{ gap: space.xs }}>
      {lines.map(
        ({ label, field }) =>
          data[field] !== undefined && (
            <View key={field} style={styles.line}>
              <Text style={text.note}>{label}</Text>
              <Text style={text.small}>{data[field] ?? 0}</Text>
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between' },
});
