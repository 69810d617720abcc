import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { WebIcon } from '@/components/Icon/Icon';
import type { WebIconName } from '@/components/Icon/glyphs';
import { color, space, text } from '@/components/theme';
import type { MessageExtraData } from '@/services/messagecenter/instantMessage';
import { asText } from '@/utils/text';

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
      <View style={[styles.content, stamp && styles.stamped]}>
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

/** The rows of a card, as many as can be seen. */
export const fieldsOf = (extraData: MessageExtraData | null | undefined) =>
  Object.entries(extraData?.ui ?? {})
    .slice(0, 8)
    .map(([label, value]) => [label, asText(value)]);

export function CardRow({ label, children }: { label: string; children: ReactNode }) {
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
  // In a browser, more rows than there is room for would push it out.
  title: { ...text.strong, flexShrink: 0 },
  action: {
    ...text.link,
    height: 48,
    marginHorizontal: space.m,
    borderTopWidth: 1,
    borderTopColor: color.border,
    lineHeight: 47,
  },
});

const styles = StyleSheet.create({
  content: { maxHeight: 204, gap: space.s, padding: space.m, overflow: 'hidden' },
  // The whole stamp, where there are no rows beside it.
  stamped: { minHeight: 60 + 2 * space.m },
  row: { flexDirection: 'row', gap: space.s },
  label: { ...text.note, width: 80 },
  value: { flex: 1 },
  stamp: { position: 'absolute', right: space.m, bottom: space.m, pointerEvents: 'none' },
});
