import { memo, useDeferredValue, useRef } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';
import { color, panel, space, text } from '@/components/theme';
import type { PayableBillLine } from '@/services/financecenter/payableBill';

import { BillLine } from '../BillLine';
import { StyleDetails, type StyleDetailsHandle } from '../StyleDetails';
import { DISTRIBUTION_MODE, sumOf, type Share } from './allocation';
import { AmountRow } from './AmountRow';
import { shareOf, type PaymentValues } from './paymentValues';

/** What each line gets of the payment. */
export function PaymentDetail({ lines }: { lines: PayableBillLine[] }) {
  const [mode, shares] = useWatch<PaymentValues, ['distributionMode', 'shares']>({
    name: ['distributionMode', 'shares'],
  });
  // A key that is typed into the amount doesn't wait for the lines, of which there may be hundreds.
  const shown = useDeferredValue({ mode, shares });
  return (
    <>
      <Card title="付款明细" isEmpty={lines.length === 0} cardStyle={styles.card}>
        <Lines
          lines={lines}
          shares={shown.shares}
          isByHand={shown.mode === DISTRIBUTION_MODE.SELECTMANUALLY}
        />
      </Card>
      <View style={styles.total}>
        <Total lines={lines} />
      </View>
    </>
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

type LinesProps = { lines: PayableBillLine[]; shares: Share[]; isByHand: boolean };

function Lines({ lines, shares, isByHand }: LinesProps) {
  const details = useRef<StyleDetailsHandle>(null);
  const showDetails = (line: PayableBillLine) => details.current?.show(line);
  const limit = Math.max(4, useDeferredValue(lines.length, 0));
  return (
    <>
      {lines.slice(0, limit).map((line, index) => (
        <PaymentLine
          key={line.id}
          line={line}
          index={index}
          share={shares[index]}
          isByHand={isByHand}
          onDetails={showDetails}
        />
      ))}
      <StyleDetails ref={details} />
    </>
  );
}

type LineProps = {
  line: PayableBillLine;
  index: number;
  share: Share;
  isByHand: boolean;
  onDetails: (line: PayableBillLine) => void;
};

const PaymentLine = memo(function PaymentLine({
  line,
  index,
  share,
  isByHand,
  onDetails,
}: LineProps) {
  return (
    <View style={[styles.line, index > 0 && styles.later]}>
      <BillLine line={line} onDetails={onDetails} />
      {isByHand ? (
        <FormItem
          name={`byHand.${index}`}
          title="本次付款"
          titleStyle={styles.strong}
          componentType="number"
          numberComponents={{ mode: 'decimal', preset: share ? Number(share) : undefined }}
        />
      ) : (
        <AmountRow title="本次付款" amount={share} isStrong />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: space.m },
  line: { paddingTop: space.m },
  later: { borderTopWidth: 1, borderTopColor: color.background },
  strong: { ...text.small, fontWeight: 'bold' },
  total: { ...panel, marginHorizontal: space.m, paddingHorizontal: space.m },
});
