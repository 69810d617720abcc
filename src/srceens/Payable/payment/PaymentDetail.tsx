import { useDeferredValue } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';
import { panel, space } from '@/components/theme';
import type { PayableBillLine } from '@/services/financecenter/payableBill';

import { BillLines } from '../BillLines';
import { DISTRIBUTION_MODE, sumOf, type Share } from './allocation';
import { AmountRow, strongTitle } from './AmountRow';
import { shareOf, type PaymentValues } from './paymentValues';

/** What each line gets of the payment. */
export function PaymentDetail({ lines }: { lines: PayableBillLine[] }) {
  const { mode, shares } = useWatch({
    name: ['distributionMode', 'shares', 'byHand'],
    compute: ([mode, shares, byHand]: [string, Share[], PaymentValues['byHand']]) => ({
      mode,
      // What is typed for a line redraws its own field alone.
      shares:
        mode === DISTRIBUTION_MODE.SELECTMANUALLY
          ? shares
          : lines.map((_line, i) => shareOf({ shares, byHand }, i)),
    }),
  });
  // A key that is typed into the amount doesn't wait for the lines, of which there may be hundreds.
  const isByHand = useDeferredValue(mode) === DISTRIBUTION_MODE.SELECTMANUALLY;
  const shown = useDeferredValue(shares);
  return (
    <>
      <Card title="付款明细" isEmpty={lines.length === 0} cardStyle={styles.card}>
        <BillLines
          lines={lines}
          below={(index) => <LineShare index={index} share={shown[index]} isByHand={isByHand} />}
        />
      </Card>
      <View style={styles.total}>
        <Total lines={lines} />
      </View>
    </>
  );
}

type LineShareProps = { index: number; share: Share; isByHand: boolean };

function LineShare({ index, share, isByHand }: LineShareProps) {
  if (!isByHand) return <AmountRow title="本次付款" amount={share} isStrong />;
  return (
    <FormItem
      name={`byHand.${index}`}
      title="本次付款"
      titleStyle={strongTitle}
      componentType="number"
      numberComponents={{
        mode: 'decimal',
        places: 2,
        preset: share || share === 0 ? Number(share) : undefined,
      }}
    />
  );
}

function Total({ lines }: { lines: PayableBillLine[] }) {
  const total = useWatch({
    name: ['shares', 'byHand'],
    compute: ([shares, byHand]: [PaymentValues['shares'], PaymentValues['byHand']]) =>
      sumOf(lines.map((_line, i) => shareOf({ shares, byHand }, i))),
  });
  return <AmountRow title="本次总申请付款金额" amount={total} isStrong />;
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.m },
  total: { ...panel, marginHorizontal: space.m, paddingHorizontal: space.m },
});
