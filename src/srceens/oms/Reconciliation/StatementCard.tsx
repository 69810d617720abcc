import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { FigureCells } from '@/components/InfoCard/FigureCells';
import { Toast } from '@/components/Toast/Toast';
import { color, panel, space } from '@/components/theme';
import {
  postFinancialReconciliationIdUndoReconciliation,
  type FinancialReconciliationStatement,
} from '@/services/oms/financialReconciliation';
import { useSubmit } from '@/utils/useSubmit';

import { CardFacts } from '../components/CardFacts';
import { OrderCardFooter } from '../components/OrderCardFooter';
import { OrderCardHeader } from '../components/OrderCardHeader';
import { OrderCardRemark } from '../components/OrderCardRemark';
import {
  FINANCIAL_RECONCILIATION_STATUS_ENUM as STATUS,
  getStatusList,
  RECONCILIATION,
} from './status';
import { belowTags, StatementTags } from './StatementTags';

export function StatementCard({
  listItem: statement,
  onChanged,
}: RowProps<FinancialReconciliationStatement>) {
  const { id, payableAmount, paidAmount, unPaidAmount } = statement;
  const statuses = getStatusList(statement.financialReconciliationStatus, statement.paymentStatus);
  const isReconciled = statuses[0] === STATUS.Reconciled;
  const isSettled = statuses[0] === STATUS.Settled;
  const undo = useSubmit(async () => {
    if (!id) return;
    await postFinancialReconciliationIdUndoReconciliation({ id });
    Toast.success('撤销成功');
    await onChanged({ ...statement, financialReconciliationStatus: RECONCILIATION.OPEN });
  });
  const openInvoices = () =>
    router.push({
      pathname: '/oms/financialReconciliation/detail',
      params: { id, activeTab: '1' },
    });
  return (
    <View style={styles.card}>
      <OrderCardHeader
        title={statement.settleAccountFullName}
        selectable={false}
        extra={<StatementTags statuses={statuses} />}
      />
      <CardFacts
        title={statement.reconciliationName}
        style={belowTags(statuses)}
        selectable={false}
        facts={[
          { label: '对账单号', value: statement.code },
          { label: '应收金额', value: payableAmount || undefined },
        ]}
      />
      {(isReconciled || isSettled) && (
        <FigureCells
          data={[
            { title: '应收金额', value: payableAmount },
            { title: '已付金额', value: paidAmount, color: color.success },
            { title: '待付金额', value: unPaidAmount, color: color.remove },
          ]}
        />
      )}
      <OrderCardRemark data={statement.remark} />
      {isReconciled && (
        <OrderCardFooter>
          <ButtonWrapper type="default" onPress={undo}>
            撤销对账
          </ButtonWrapper>
          <ButtonWrapper onPress={openInvoices}>去开票</ButtonWrapper>
        </OrderCardFooter>
      )}
      {isSettled && (
        <OrderCardFooter>
          <ButtonWrapper onPress={openInvoices}>更新开票信息</ButtonWrapper>
        </OrderCardFooter>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.m, marginBottom: space.m, padding: space.m },
});
