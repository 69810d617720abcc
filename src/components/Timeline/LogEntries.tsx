import { StyleSheet, Text, View } from 'react-native';

import { color, fontSize, space, text } from '@/components/theme';
import type { BusinessLogEntry } from '@/services/infrastructurecenter/businessLog';
import { formatDate } from '@/utils/format';

import { Rings } from './Rings';

type Props = {
  entries: readonly BusinessLogEntry[];
  /** Where the newest of them stands. */
  newest: 'first' | 'last';
  isLarge?: boolean;
};

/** Who did what, and when. */
export function LogEntries({ entries, newest, isLarge = false }: Props) {
  return (
    <Rings data={entries} marked={newest}>
      {({ operationTime, operatorName, content }) => (
        <>
          <View style={styles.head}>
            {operationTime && (
              <Text style={[text.note, isLarge && styles.large]}>{formatDate(operationTime)}</Text>
            )}
            {operatorName && (
              <Text style={[styles.operator, isLarge && styles.large]}>@{operatorName}</Text>
            )}
          </View>
          <Text style={styles.content}>{content}</Text>
        </>
      )}
    </Rings>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
  operator: { ...text.note, color: color.primary },
  large: { fontSize: fontSize.body },
  content: { ...text.small, lineHeight: 22 },
});
