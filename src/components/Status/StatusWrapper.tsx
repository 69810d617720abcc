import type { ReactElement } from 'react';
import { StyleSheet, Text, View, processColor, type ColorValue } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color as themeColor, fontSize, space, statusColor, type Status } from '@/components/theme';

export type StatusLabel = {
  label: string;
  /** A glyph's name, or an element that stands in its place. */
  icon?: IconName | ReactElement;
  /** A status, or a colour of its own. */
  status?: Status | (string & {});
};

/** One of the states that a record can be in. Lists of them also serve as the choices of a filter. */
export type StatusOption<Value = unknown> = StatusLabel & { value: Value };

const unknownState: StatusLabel = { icon: 'kong', label: '-', status: 'disabled' };

/** The state of a record, in words. */
export function StatusWrapper({ value, options }: { value: unknown; options?: StatusOption[] }) {
  return <StatusItem {...labelOf(value, options)} />;
}

export function StatusItem({ icon, label, status }: StatusLabel) {
  const color = colorOf(status);
  return (
    <View style={styles.row}>
      {typeof icon === 'string' ? (
        <Icon name={icon} size={12} color={color} style={styles.icon} />
      ) : (
        icon
      )}
      <Text style={[styles.label, { color }]}>{label}</Text>
    </View>
  );
}

StatusWrapper.Item = StatusItem;

export const labelOf = (value: unknown, options: readonly StatusOption[] = []): StatusLabel =>
  options.find((option) => option.value === value) ?? unknownState;

export function colorOf(status = ''): ColorValue {
  if (Object.hasOwn(statusColor, status)) return statusColor[status as Status];
  return processColor(status) ? status : themeColor.text;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  icon: { lineHeight: 16, marginRight: space.xs },
  label: { fontSize: fontSize.small, lineHeight: 16, marginRight: space.xs },
});
