import { useDeferredValue, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Loaded } from '@/components/Empty/Loaded';
import { color, space } from '@/components/theme';
import {
  postPayableBillGetPayableBillByNum,
  type PayableBillLine,
} from '@/services/financecenter/payableBill';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { BillLine } from './BillLine';
import { StyleDetails, type StyleDetailsHandle } from './StyleDetails';

/** What a bill consists of, style by style. */
export function ReconciliationDetails({ billNum }: { billNum: string }) {
  const collects = useLoad(postPayableBillGetPayableBillByNum, [billNum], {
    refreshOnReturn: true,
  });
  const lines = asList(collects.data?.billSkuCollects);
  return (
    <Card
      title="对账明细"
      isEmpty={collects.data !== undefined && lines.length === 0}
      cardStyle={styles.card}
    >
      <Loaded load={collects}>{() => <Lines lines={lines} />}</Loaded>
    </Card>
  );
}

function Lines({ lines }: { lines: PayableBillLine[] }) {
  const details = useRef<StyleDetailsHandle>(null);
  // The first ones can be read at once, and the others follow.
  const limit = Math.max(4, useDeferredValue(lines.length, 0));
  return (
    <>
      {lines.slice(0, limit).map((line, index) => (
        <View key={line.id} style={[styles.line, index > 0 && styles.later]}>
          <BillLine line={line} onDetails={(shown) => details.current?.show(shown)} />
        </View>
      ))}
      <StyleDetails ref={details} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.m },
  line: { paddingVertical: space.m },
  later: { borderTopWidth: 1, borderTopColor: color.background },
});
