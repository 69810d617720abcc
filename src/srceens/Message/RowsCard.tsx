import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { WebIcon } from '@/components/Icon/Icon';
import type { WebIconName } from '@/components/Icon/glyphs';
import { color, fontSize, space, text } from '@/components/theme';

export type Stamp = { glyph: WebIconName; color: string };

type Props = {
  title?: string | null;
  /** Stands in the corner over the rows. */
  stamp?: Stamp;
  /** What can be done, under the rows. */
  footer?: ReactNode;
  children: ReactNode;
};

/** A message of the platform: a title, at most so many rows that the next message can be seen. */
export function RowsCard({ title, stamp, footer, children }: Props) {
  return (
    <View style={cardStyles.card}>
      <View style={styles.content}>
        <Text numberOfLines={1} style={cardStyles.title}>
          {title}
        </Text>
        {children}
        {stamp && (
          <View style={styles.stamp}>
            <WebIcon name={stamp.glyph} size={60} color={stamp.color} />
          </View>
        )}
      </View>
      {footer}
    </View>
  );
}

export function FieldRow({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}:</Text>
      <View style={styles.value}>{children}</View>
    </View>
  );
}

/** The look that all cards of the conversations share. */
export const cardStyles = StyleSheet.create({
  card: { borderRadius: 12, backgroundColor: color.white, overflow: 'hidden' },
  title: { ...text.strong },
  action: {
    height: 48,
    marginHorizontal: space.m,
    borderTopWidth: 1,
    borderTopColor: color.border,
    fontSize: fontSize.body,
    lineHeight: 47,
    color: color.primary,
  },
});

const styles = StyleSheet.create({
  content: { maxHeight: 204, gap: space.s, padding: space.m, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: space.s },
  label: { ...text.note, width: 80 },
  value: { flex: 1 },
  stamp: { position: 'absolute', right: 12, bottom: 12, pointerEvents: 'none' },
});
