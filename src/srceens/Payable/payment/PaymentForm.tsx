import { isEqual } from 'es-toolkit';
import { router, useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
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
import { LostReply } from '@/utils/changes';
import { checkStatus, dataOf } from '@/utils/request';
import { useSubmit } from '@/utils/useSubmit';

import { AmountCard } from './AmountCard';
import { BillsCard } from './BillsCard';
import { PayeeCard } from './PayeeCard';
import { PaymentDetail } from './PaymentDetail';
import { emptyPayment, findMissing, toPayment, type PaymentValues } from './paymentValues';

type Props = {
  bills: PayableBill[];
  /** The bills were chosen in the list. */
  isChoice: boolean;
  lines: PayableBillLine[];
};

export function PaymentForm({ bills, isChoice, lines }: Props) {
  const [payer] = bills;
  const form = useForm<PaymentValues>({ defaultValues: emptyPayment });
  const [isPaid, setPaid] = useState(false);
  const isFocused = useIsFocused();
  const navigation = useNavigation();

  // A reply was lost: the application may have arrived all the same.
  const isUnsure = useRef(false);
  const [warning, setWarning] = useState('');
  const warn = (text: string) => {
    setWarning(text);
    // The dialog waits for who looks at the bill meanwhile, but not for who has left.
    if (!navigation.isFocused()) Toast(text);
  };

  const submit = useSubmit(async () => {
    const values = form.getValues();
    const missing = findMissing(values);
    if (missing) {
      Toast.warn(missing);
      return;
    }
    if (isUnsure.current && (await haveChanged(bills, lines))) {
      warn('上次提交后对账单已有变化，付款可能已经申请成功。请核对后重新打开本页。');
      return;
    }
    const payment = toPayment(payer, lines, values);
    // This page itself tells of a lost reply.
    const reply = await postPayablePaymentModifyPayablePayment(payment, { isQuiet: true }).catch(
      nullIfLost,
    );
    if (!reply) {
      isUnsure.current = true;
      warn('没有收到回复，付款可能已经申请成功。重新提交前，请点开对账单核对金额和日志。');
      return;
    }
    const { code, message } = checkStatus(reply.code);
    if (code !== 0) {
      Toast(reply.message || message);
      return;
    }
    if (!navigation.isFocused()) Toast.success('申请付款成功');
    setPaid(true);
  });

  // Whoever looks at the bill meanwhile finds the result on the way back, and no form to send again.
  useEffect(() => {
    if (!isPaid || !isFocused) return;
    router.replace({
      pathname: '/reconciliationPayable/paySuccess/[id]',
      params: { id: payer.id },
    });
  }, [isPaid, isFocused, payer.id]);

  return (
    <FormProvider {...form}>
      <EditorPage title="申请付款" action="提交" onSave={isPaid ? undefined : submit}>
        <View style={styles.page}>
          <BillsCard bills={bills} isChoice={isChoice} />
          <AmountCard lines={lines} />
          <PayeeCard supplierId={payer.settleAccountId} />
          <PaymentDetail lines={lines} />
        </View>
      </EditorPage>
      <AlertModal message={warning} visible={warning !== ''} onClose={() => setWarning('')} />
    </FormProvider>
  );
}

function nullIfLost(failure: unknown): null {
  if (failure instanceof LostReply) return null;
  throw failure;
}

/** Whether the bills no longer stand as the page shows them. */
async function haveChanged(bills: PayableBill[], lines: PayableBillLine[]): Promise<boolean> {
  const reply = await postPayableBillGetPayableBillByNum(bills.map(({ billNum }) => billNum));
  return !isEqual(asList(dataOf(reply)?.billSkuCollects), lines);
}

const styles = StyleSheet.create({
  page: { paddingBottom: space.xl },
});
