import { StyleSheet, Text, View } from 'react-native';

import { FormItem } from '@/components/Form/FormItem';
import type { FormItemProps } from '@/components/Form/types';
import { color, space, text } from '@/components/theme';

type QuantityGroup = {
  /** The colour, where each of its sizes has a row. */
  title?: string;
  /** `name` is that of the row's field in the form around. */
  rows: readonly { name: string; label: string }[];
};

type Props = {
  groups: readonly QuantityGroup[];
  /** The kind of field in each row, by default a plain number. With `{}` the rows have only their labels. */
  field?: Pick<FormItemProps, 'componentType' | 'numberComponents'>;
};

const plainNumber: Props['field'] = { componentType: 'number' };

/** How many pieces are reported, colour by colour. Nothing without rows. */
export function Quantities({ groups, field = plainNumber }: Props) {
  if (!groups.some(({ rows }) => rows.length > 0)) return null;
  return (
    <View style={styles.section}>
      <Text style={text.note}>汇报数量</Text>
      {groups.map(({ title, rows }, index) => (
        <View key={index}>
          {title !== undefined && <Text style={styles.title}>{title}</Text>}
          {rows.map(({ name, label }) => (
            <FormItem key={name} name={name} title={label} {...field} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: space.m, borderBottomWidth: 1, borderBottomColor: color.background },
  title: { ...text.strong, marginTop: space.s },
});
