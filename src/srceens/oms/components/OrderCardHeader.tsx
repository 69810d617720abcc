import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { space, text } from '@/components/theme';

type Props = {
  title: string | null | undefined;
  /** The number of the order. Without one there is no second line. */
  code?: string | null;
  /** At the right: the state. */
  extra?: ReactNode;
  /** False where a tap on the text opens the record. */
  selectable?: boolean;
};

/** The head of a card: `<OrderCardHeader title={customerName} code={purchaseOrderNo} extra={…} />`. */
export function OrderCardHeader({ title, code, extra, selectable = true }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text selectable={selectable} style={text.strong}>
          {title}
        </Text>
        {code !== undefined && (
          <Text selectable={selectable} style={text.note}>
            {code}
          </Text>
        )}
      </View>
      {extra}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  texts: { flex: 1 },
});
