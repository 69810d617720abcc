import { StyleSheet, Text, View } from 'react-native';

import { color, fontSize, space, text } from '@/components/theme';
import type { BusinessLogEntry } from '@/services/infrastructurecenter/businessLog';
import { formatDate } from '@/utils/format';

import { Timeline } from './Timeline';

type Props = {
  entries: BusinessLogEntry[];
  /** The newest of them, which stands out. */
  newest: BusinessLogEntry;
  isLarge?: boolean;
};

/** Who did what, and when. */
export function LogEntries({ entries, newest, isLarge = false }: Props) {
  return entries.map((entry, index) => (
    <Timeline
      key={entry.id}
      point={{ type: 'circle', state: entry === newest ? 'current' : 'next' }}
      bottomLine={{ state: 'next', entry: index === entries.length - 1 }}
    >
      <View style={styles.entry}>
        <View style={styles.head}>
          {entry.operationTime && (
            <Text style={[text.note, isLarge && styles.large]}>
              {formatDate(entry.operationTime)}
            </Text>
          )}
          {entry.operatorName && (
            <Text style={[styles.operator, isLarge && styles.large]}>@{entry.operatorName}</Text>
          )}
        </View>
        <Text style={styles.content}>{entry.content}</Text>
      </View>
    </Timeline>
  ));
}

const styles = StyleSheet.create({
  entry: { marginTop: -3, marginBottom: space.m },
  head: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs, marginBottom: space.xs },
  operator: { fontSize: fontSize.small, lineHeight: 20, color: color.primary },
  large: { fontSize: fontSize.body },
  content: { fontSize: fontSize.small, lineHeight: 22, color: color.text },
});
