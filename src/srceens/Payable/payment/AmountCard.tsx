import { useFormContext } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';
import { color, space } from '@/components/theme';
import type { PayableBillLine } from '@/services/financecenter/payableBill';

import { shortAmountText } from '../texts';
import { allocate, amountFor, DISTRIBUTION_MODE, percentageFor, sumOf } from './allocation';
import { AmountRow } from './AmountRow';
import { shareOf, type PaymentValues } from './paymentValues';

const modes = [
  { value: DISTRIBUTION_MODE.SEQUENCE, label: '顺序分配' },
  { value: DISTRIBUTION_MODE.SELECTMANUALLY, label: '手动选择' },
  { value: DISTRIBUTION_MODE.PRORATE, label: '比例分配' },
];

/** How much is paid, and how it is spread over the lines. */
export function AmountCard({ lines }: { lines: PayableBillLine[] }) {
  const { getValues, setValue } = useFormContext<PaymentValues>();
  const unpaid = sumOf(lines.map(({ unPaidAmount }) => unPaidAmount));
  const prepaid = sumOf(lines.map(({ prePaidAmount }) => prePaidAmount));

  const spread = (amount: number | string | undefined) => {
    const shares = allocate(getValues('distributionMode'), Number(amount), lines);
    if (shares) setValue('shares', shares);
  };
  const typePercentage = (typed: string) => {
    const amount = amountFor(typed, unpaid);
    setValue('paymentAmount', amount);
    spread(amount);
  };
  const typeAmount = (typed: string) => {
    setValue('scale', percentageFor(typed, unpaid));
    spread(parseFloat(typed));
  };
  const chooseMode = (mode: string) => {
    const { paymentAmount, ...values } = getValues();
    setValue('distributionMode', mode);
    // What the lines have stays, until there is an amount to spread anew.
    setValue(
      'shares',
      lines.map((_line, i) => shareOf(values, i)),
    );
    setValue('byHand', []);
    spread(paymentAmount);
  };

  return (
    <Card title="对账信息" cardStyle={styles.card}>
      <AmountRow title="本次应付" amount={shortAmountText(unpaid)} />
      <AmountRow title="预付抵扣" amount={shortAmountText(prepaid)} />
      <View style={styles.line} />
      <FormItem
        name="zeroAmount"
        title="抹零金额"
        componentType="number"
        numberComponents={{ mode: 'decimal', places: 2, max: 100 }}
        showBorder
      />
      <FormItem
        name="scale"
        title="本次付款比例（%）"
        componentType="number"
        numberComponents={{ mode: 'decimal', max: 100 }}
        onChange={(typed) => typePercentage(String(typed))}
        showBorder
      />
      <FormItem
        name="paymentAmount"
        title="本次付款金额"
        componentType="number"
        numberComponents={{ mode: 'decimal', places: 2 }}
        onChange={(typed) => typeAmount(String(typed))}
        showBorder
      />
      <FormItem
        name="distributionMode"
        title="分配方式"
        componentType="select"
        options={modes}
        onConfirm={([{ value }]) => chooseMode(String(value))}
        required
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.m },
  line: { height: 1, backgroundColor: color.background },
});
