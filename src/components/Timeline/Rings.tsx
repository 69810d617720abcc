import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '@/components/theme';

import { Timeline } from './Timeline';

type Props<Entry> = {
  data: readonly Entry[];
  /** Which entry stands out, as the newest does in most histories. */
  marked?: 'first' | 'last';
  children: (entry: Entry, index: number) => ReactNode;
};

/** What happened, one below the other: a ring for each entry, and a line from ring to ring. */
export function Rings<Entry extends object>({ data, marked = 'first', children }: Props<Entry>) {
  const last = data.length - 1;
  const markedIndex = marked === 'first' ? 0 : last;
  return data.map((entry, index) => (
    <Timeline
      key={'id' in entry && entry.id ? String(entry.id) : index}
      point={{ type: 'circle', state: index === markedIndex ? 'current' : 'next' }}
      bottomLine={{ state: 'next', entry: index === last }}
    >
      <View style={styles.entry}>{children(entry, index)}</View>
    </Timeline>
  ));
}

const styles = StyleSheet.create({
  // The ring stands in the middle of the first line.
  entry: { gap: space.xs, marginTop: -3, marginBottom: space.m },
});
