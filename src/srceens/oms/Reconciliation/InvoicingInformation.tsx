import { sumBy } from 'es-toolkit';
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { Fact } from '@/components/Text/Fact';
import { Toast } from '@/components/Toast/Toast';
import { color, panel, space, text } from '@/components/theme';
import {
  postFinancialReconciliationBatchInvoiceDelete,
  type StatementInvoice,
} from '@/services/oms/financialReconciliation';
import { asList } from '@/utils/asList';
import { phoneTime } from '@/utils/phoneTime';
import { useSubmit } from '@/utils/useSubmit';

import type { OnChanged } from './types';

type Props = { statementId: string | undefined; children: ReactNode };

/** The invoices for a statement. A new one can be added even while these are being loaded. */
export function InvoicingInformation({ statementId = '', children }: Props) {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {children}
      <ButtonWrapper
        type="default"
        icon="a-tongyonga0xinzeng"
        btnStyle={styles.add}
        onPress={() =>
          router.push({
            pathname: '/oms/financialReconciliation/edit',
            params: { type: 'add', billId: statementId },
          })
        }
      >
        添加发票
      </ButtonWrapper>
    </ScrollView>
  );
}

type InvoicesProps = {
  statementId: string | undefined;
  invoices: StatementInvoice[] | null | undefined;
  onChanged: OnChanged;
};

export function Invoices({ statementId = '', invoices, onChanged }: InvoicesProps) {
  const list = asList(invoices);
  return (
    <>
      {list.map((invoice, index) => (
        <Invoice
          key={invoice.id || index}
          invoice={invoice}
          statementId={statementId}
          onChanged={onChanged}
        />
      ))}
      {list.length > 0 && (
        <View style={styles.sums}>
          <Fact label="发票张数：" value={list.length} />
          <Fact label="金额合计：" value={sumOf(list)} />
        </View>
      )}
    </>
  );
}

/** In whole fen, because 100.1 + 200.2 is a little more than 300.3. */
const sumOf = (invoices: StatementInvoice[]) =>
  sumBy(invoices, ({ totalAmount }) => Math.round((Number(totalAmount) || 0) * 100)) / 100;

/** Enlarges the touch area of each glyph up to the middle between them. */
const beside = { top: 14, bottom: 14, left: 14, right: 14 };

type InvoiceProps = {
  invoice: StatementInvoice;
  statementId: string;
  onChanged: OnChanged;
};

function Invoice({ invoice, statementId, onChanged }: InvoiceProps) {
  const remove = useSubmit(async () => {
    await postFinancialReconciliationBatchInvoiceDelete({
      id: statementId,
      invoiceIds: [invoice.id],
    });
    Toast.success('删除成功');
    await onChanged((statement) => ({
      ...statement,
      invoices: asList(statement.invoices).filter(({ id }) => id !== invoice.id),
    }));
  });
  const edit = () =>
    router.push({
      pathname: '/oms/financialReconciliation/edit',
      params: { type: 'edit', billId: statementId, detailId: invoice.id },
    });
  return (
    <View style={styles.invoice}>
      <View style={styles.head}>
        <Text style={styles.name}>{invoice.purchaserName}</Text>
        <SmallPressable role="button" aria-label="编辑发票" hitSlop={beside} onPress={edit}>
          <Icon name="bianji" size={16} color={color.secondary} />
        </SmallPressable>
        <SmallPressable role="button" aria-label="删除发票" hitSlop={beside} onPress={remove}>
          <Icon name="a-tongyongaNlajitong" size={16} color={color.secondary} />
        </SmallPressable>
      </View>
      <Fact label="发票金额：" value={invoice.totalAmount} valueStyle={styles.amount} empty="" />
      <Fact label="发票号码：" value={invoice.invoiceNumber} empty="" />
      <Fact label="开票日期：" value={phoneTime(invoice.invoiceDate)} empty="" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.s, padding: space.m, paddingTop: 0 },
  invoice: { ...panel, padding: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: 28 },
  name: { ...text.strong, flex: 1 },
  amount: { fontWeight: 'bold' },
  sums: { flexDirection: 'row', justifyContent: 'space-between', padding: space.s },
  add: { height: 40, borderStyle: 'dashed' },
});
