import { router, useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { Toast } from '@/components/Toast/Toast';
import { space } from '@/components/theme';
import type { PayableBill, PayableBillLine } from '@/services/financecenter/payableBill';
import { postPayablePaymentModifyPayablePayment } from '@/services/financecenter/payablePayment';
import { useSubmit } from '@/utils/useSubmit';

import { payableStore } from '../payableStore';
import { AmountCard } from './AmountCard';
import { BillsCard } from './BillsCard';
import { PayeeCard } from './PayeeCard';
import { PaymentDetail } from './PaymentDetail';
import { emptyPayment, findMissing, toPayment, type PaymentValues } from './paymentValues';

type Props = {
  bills: PayableBill[];
  /** They were chosen in the list. */
  isChoice: boolean;
  lines: PayableBillLine[];
};

export function PaymentForm({ bills, isChoice, lines }: Props) {
  const [payer] = bills;
  const form = useForm<PaymentValues>({ defaultValues: emptyPayment });
  const [isPaid, setPaid] = useState(false);
  const isFocused = useIsFocused();
  const navigation = useNavigation();

  const submit = useSubmit(async () => {
    const values = form.getValues();
    const missing = findMissing(values);
    if (missing) {
      Toast.warn(missing);
      return;
    }
    await postPayablePaymentModifyPayablePayment(toPayment(payer, lines, values));
    payableStore.setState(({ payments }) => ({ payments: payments + 1 }));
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
      <Layout
        leftExtra={<BackIcon isClose />}
        leftStyle={styles.side}
        centerExtra="申请付款"
        rightExtra={
          <ButtonWrapper icon="chucun" onPress={isPaid ? undefined : submit}>
            提交
          </ButtonWrapper>
        }
        rightStyle={styles.side}
      >
        <View style={styles.page}>
          <BillsCard bills={bills} isChoice={isChoice} />
          <AmountCard lines={lines} />
          <PayeeCard supplierId={payer.settleAccountId} />
          <PaymentDetail lines={lines} />
        </View>
      </Layout>
    </FormProvider>
  );
}

const styles = StyleSheet.create({
  side: { width: 80 },
  page: { paddingBottom: space.xl },
});
