import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Card } from '@/components/Card/Card';
import { Icon } from '@/components/Icon/Icon';
import { TextSlot } from '@/components/Layout/TextSlot';
import { color, space, text } from '@/components/theme';

export type SettingRow = {
  title: string;
  value?: ReactNode;
  /** Stands in pale where there is no value. */
  hint?: string;
  /** Without it the row only shows its value. */
  onPress?: () => void;
};

/** What belongs to the account, line by line, with the way to change it. */
export function SettingCard({ title, rows }: { title?: string; rows: SettingRow[] }) {
  return (
    <Card
      title={title}
      renderHeader={title ? undefined : null}
      cardStyle={!title && styles.untitled}
    >
      {rows.map((row, index) => (
        <View key={row.title} style={index > 0 && styles.line}>
          <Row {...row} />
        </View>
      ))}
    </Card>
  );
}

function Row({ title, value, hint, onPress }: SettingRow) {
  const isPale = !value || !onPress;
  return (
    <Pressable role={onPress && 'button'} disabled={!onPress} onPress={onPress} style={styles.row}>
      <Text style={text.body}>{title}</Text>
      <View style={styles.value}>
        <TextSlot style={[styles.text, isPale && styles.pale]}>{value || hint}</TextSlot>
      </View>
      {onPress && <Icon name="youlayou" size={16} color={color.secondary} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  untitled: { paddingTop: 0 },
  line: { borderTopWidth: 1, borderTopColor: color.background },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 48 },
  value: { flex: 1, alignItems: 'flex-end', paddingVertical: space.s },
  text: { ...text.body, textAlign: 'right' },
  pale: { color: color.secondary },
});
