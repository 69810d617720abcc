import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { look } from '@/components/Form/look';
import type { IconName } from '@/components/Icon/glyphs';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';

type Props = { label: string; value?: string; icon?: IconName; onPress?: () => void };

/** A field that has to be filled in by a choice. */
export function FieldRow({ label, value, icon = 'youlayou', onPress }: Props) {
  return (
    <Pressable role={onPress && 'button'} onPress={onPress} style={styles.row}>
      <Text style={text.note}>
        {label}
        <Text style={styles.required}> *</Text>
      </Text>
      <View style={[look.editor, styles.value]}>
        <Text style={[look.value, !value && look.pale]}>{value || '请选择'}</Text>
        <Icon name={icon} size={16} color={color.secondary} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: space.m },
  required: { color: color.danger },
  value: { flex: 1 },
});
