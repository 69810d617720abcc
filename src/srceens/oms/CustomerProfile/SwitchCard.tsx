import { StyleSheet, Text, View } from 'react-native';
import { useWatch } from 'react-hook-form';

import { FormItem } from '@/components/Form/FormItem';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { color, panel, radius, space, text } from '@/components/theme';

import { switchStates } from './status';

type Props = {
  name: 'associationStatuz' | 'isAutomaticOrderTaking';
  title: string;
  isEditing: boolean;
  /** What it means that it is on or off. */
  note?: string | false;
};

/** Something that can be switched on for a customer, with what that means. */
export function SwitchCard({ name, title, isEditing, note }: Props) {
  const value: unknown = useWatch({ name });
  return (
    <View style={styles.card}>
      {isEditing ? (
        <FormItem name={name} title={title} componentType="switch" />
      ) : (
        <View style={styles.row}>
          <Text style={text.note}>{title}</Text>
          <StatusWrapper value={value} options={switchStates} />
        </View>
      )}
      {Boolean(note) && <Text style={styles.note}>{note}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginHorizontal: space.m, marginBottom: space.m, paddingHorizontal: space.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
  },
  note: {
    ...text.small,
    marginBottom: space.m,
    padding: space.s,
    borderRadius: radius.m,
    backgroundColor: 'rgba(255, 153, 0, 0.08)',
    color: color.warning,
  },
});
