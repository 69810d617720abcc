import { StyleSheet, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { RowHeader } from '@/components/BaseList/RowHeader';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { panel, space } from '@/components/theme';
import type { PayableBill } from '@/services/financecenter/payableBill';
import { DATE_FORMAT, formatDate } from '@/utils/format';

import { AmountTiles } from './AmountTiles';
import { audit } from './billOperations';
import { applyForPayment } from './payableStore';
import { BILL_AUDIT_STATUS, billStates } from './status';

export function BillCard(row: RowProps<PayableBill>) {
  const { listItem: bill, runOperation } = row;
  const isAudited = bill.auditStatus === BILL_AUDIT_STATUS.AUDITED;
  return (
    <View style={styles.card}>
      <RowHeader row={row} title={bill.mainCompanyName}>
        <StatusWrapper value={bill.auditStatus} options={billStates} />
      </RowHeader>
      <View>
        <Fact label="对账单号: " value={bill.billNum} />
        <Fact label="会计日期: " value={formatDate(bill.accountingDate, DATE_FORMAT)} />
        <Fact label="结算方式: " value={bill.settleModeName} />
      </View>
      <AmountTiles amounts={bill} />
      <ButtonWrapper
        type="default"
        onPress={() => (isAudited ? applyForPayment(bill) : runOperation(audit, bill))}
        style={styles.button}
      >
        {isAudited ? '申请付款' : '审核'}
      </ButtonWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.s, marginBottom: space.s, padding: space.m },
  button: { alignSelf: 'flex-end' },
});
