import { useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { CardLayout } from '@/components/InfoCard/CardLayout';
import { PopUp } from '@/components/Sheet/PopUp';
import { space } from '@/components/theme';
import { asList } from '@/utils/asList';

type Props<Line> = {
  title: string;
  total?: number | string | null;
  lines?: Line[] | null;
  /** A line in the card. */
  Row: ComponentType<{ line: Line }>;
  /** The same line with all its figures, in the sheet that the card opens. */
  Detail: ComponentType<{ line: Line }>;
};

/** One kind of fee: the total, and what it consists of. */
export function FeeSection<Line>({ title, total, lines, Row, Detail }: Props<Line>) {
  const [isOpen, setOpen] = useState(false);
  const heading = `${title}（${total || 0}）`;
  const rows = asList(lines);
  const hasLines = rows.length > 0;
  return (
    <CardLayout
      title={heading}
      detailText={hasLines && '详细'}
      onDetailClick={() => setOpen(true)}
      layoutCustomStyle={styles.card}
    >
      {hasLines ? (
        <View style={styles.rows}>
          {rows.map((line, index) => (
            <Row key={index} line={line} />
          ))}
        </View>
      ) : (
        <View style={styles.empty}>
          <Empty />
        </View>
      )}
      <PopUp title={heading} visible={isOpen} closeModal={setOpen}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.details}>
          {rows.map((line, index) => (
            <Detail key={index} line={line} />
          ))}
        </ScrollView>
      </PopUp>
    </CardLayout>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 0, marginHorizontal: 0, overflow: 'hidden' },
  rows: { gap: space.m, paddingHorizontal: space.m, paddingBottom: space.m },
  empty: { height: 200 },
  details: { gap: space.m, padding: space.m, paddingTop: 0 },
});
