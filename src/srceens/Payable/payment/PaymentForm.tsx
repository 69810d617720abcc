import { isEqual } from 'es-toolkit';
import { router, useNavigation } from 'expo-router';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { EditorPage } from '@/components/Layout/EditorPage';
import { AlertModal } from '@/components/Sheet/AlertModal';
import { Toast } from '@/components/Toast/Toast';
import { space } from '@/components/theme';
import {
  postPayableBillGetPayableBillByNum,
  type PayableBill,
  type PayableBillLine,
} from '@/services/financecenter/payableBill';
import { postPayablePaymentModifyPayablePayment } from '@/services/financecenter/payablePayment';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';
import { useFinalSubmit } from '@/utils/useFinalSubmit';

import { AmountCard } from './AmountCard';
import { BillsCard } from './BillsCard';
import { PayeeCard } from './PayeeCard';
import { PaymentDetail } from './PaymentDetail';
import { emptyPayment, findMissing, toPayment, type PaymentValues } from './paymentValues';

type Props = {
  /** The one that is paid, or the first of several. */
  bill: PayableBill;
  /** The numbers of several. */
  chosen?: string[];
  lines: PayableBillLine[];
};

const changed = '对账单已有变化，付款可能已经申请成功。请核对后重新打开本页。';

export function PaymentForm({ bill, chosen, lines }: Props) {
  const form = useForm<PaymentValues>({ defaultValues: emptyPayment });
  const [isOutdated, setOutdated] = useState(false);
  const navigation = useNavigation();

  const submit = useFinalSubmit(async () => {
    const values = form.getValues();
    const missing = findMissing(values);
    if (missing) return Toast.warn(missing);
    // Somebody else may have paid, or the same person: in another window, or by a try whose reply was lost.
    if (await haveChanged(chosen ?? [bill.billNum], lines)) {
      setOutdated(true);
      // Whoever only looks at the bill meanwhile finds the dialog later, but whoever has left doesn't.
      if (!navigation.isFocused()) Toast(changed);
      return;
    }
    await postPayablePaymentModifyPayablePayment(toPayment(bill, lines, values));
    if (!navigation.isFocused()) Toast.success('申请付款成功');
    return () =>
      router.replace({
        pathname: '/reconciliationPayable/paySuccess/[id]',
        params: { id: bill.id },
      });
  });

  return (
    <FormProvider {...form}>
      <EditorPage title="申请付款" action="提交" onSave={submit}>
        <View style={styles.page}>
          <BillsCard bill={bill} chosen={chosen} />
          <AmountCard lines={lines} />
          <PayeeCard supplierId={bill.settleAccountId} />
          <PaymentDetail lines={lines} />
        </View>
      </EditorPage>
      <AlertModal message={changed} visible={isOutdated} onClose={() => setOutdated(false)} />
    </FormProvider>
  );
}

/** Whether the amounts of the bills are no longer those on the page. */
async function haveChanged(billNums: string[], lines: PayableBillLine[]): Promise<boolean> {
  const reply = await postPayableBillGetPayableBillByNum(billNums);
  return !isEqual(amountsOf(asList(dataOf(reply)?.billSkuCollects)), amountsOf(lines));
}

/** Sorted, because the platform may send the same lines in another order. */
const amountsOf = (lines: PayableBillLine[]) =>
  lines
    .map(({ billNum, billPayableAmount, paidAmount, prePaidAmount, unPaidAmount }) =>
      [billNum, billPayableAmount, paidAmount, prePaidAmount, unPaidAmount].join(),
    )
    .sort();

const styles = StyleSheet.create({
  page: { paddingBottom: space.xl },
});
