import { StyleSheet, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { color, fontSize, radius, space, text } from '@/components/theme';
import type { FinancialReconciliationStatement } from '@/services/oms/financialReconciliation';

type Props = {
  data: Pick<FinancialReconciliationStatement, 'payableAmount' | 'paidAmount' | 'unPaidAmount'>;
  /** False as long as the statement waits for the supplier: nothing can have been paid. */
  isReconciled: boolean;
};

/** What a customer owes, and how much of it is paid. */
export function ReconciliationDetailsTotalAmount({ data, isReconciled }: Props) {
  return (
    <View style={styles.box}>
      <Fact
        label="应收总金额："
        value={data.payableAmount ?? 0}
        style={styles.total}
        valueStyle={styles.totalFigure}
      />
      {isReconciled && (
        <View style={styles.parts}>
          <Fact
            label="已付金额 "
            value={data.paidAmount ?? 0}
            valueStyle={{ color: color.success }}
          />
          <Fact
            label="待付金额 "
            value={data.unPaidAmount ?? 0}
            valueStyle={{ color: color.remove }}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: space.xs,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  total: { ...text.body, textAlign: 'center' },
  totalFigure: { fontSize: fontSize.title },
  parts: { flexDirection: 'row', justifyContent: 'space-between', flexWrap: 'wrap' },
});
