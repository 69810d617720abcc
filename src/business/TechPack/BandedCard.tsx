import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { color, panel, space, text } from '@/components/theme';

type Props = {
  title: string;
  /** Directly after the title. */
  tag?: ReactNode;
  /** At the right end of the title's line. */
  beside: ReactNode;
  foot: ReactNode;
  children: ReactNode;
};

/** A row of a list in three bands: what it is, its facts, and what belongs to all of it. */
export function BandedCard({ title, tag, beside, foot, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.title}>
          <Text numberOfLines={1} style={styles.titleText}>
            {title}
          </Text>
          {tag}
        </View>
        {beside}
      </View>
      <View style={styles.body}>{children}</View>
      <View style={styles.foot}>{foot}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginBottom: space.s, paddingHorizontal: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m, height: 48 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  titleText: { ...text.strong, flexShrink: 1 },
  body: {
    paddingVertical: space.m,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.background,
  },
  foot: { paddingVertical: space.m },
});
