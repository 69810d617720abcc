import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { VirtualList } from '@/components/BaseList/VirtualList';
import { Empty } from '@/components/Empty/Empty';
import { space } from '@/components/theme';
import { asList } from '@/utils/asList';

import { CostSummary, type CostTotals } from './CostSummary';
import type { Amount } from './costTexts';

type Props<Line> = {
  totals?: CostTotals | null;
  lines?: Line[] | null;
  toMoney: (amount: Amount) => string;
  renderLine: (line: Line, index: number) => ReactElement;
};

/** What a sample costs, line by line, under the totals. Totals without lines say nothing. */
export function CostList<Line>({ totals, lines, toMoney, renderLine }: Props<Line>) {
  const rows = asList(lines);
  if (!totals || rows.length === 0) return <Empty />;
  return (
    <View style={styles.page}>
      <CostSummary totals={totals} toMoney={toMoney} />
      <VirtualList
        data={rows}
        // The list never changes its order, and not every line has an id.
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => renderLine(item, index)}
        contentContainerStyle={styles.lines}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: space.m },
  lines: { gap: space.s, paddingVertical: space.s },
});
