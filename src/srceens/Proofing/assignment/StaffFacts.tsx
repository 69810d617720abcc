import { StyleSheet, Text, View } from 'react-native';

import { color, space, text } from '@/components/theme';
import type { StaffOption } from '@/services/permissioncenter/amVirtualOrg';

/** The platform sends neither the post nor what is still to be delivered. */
export function StaffFacts({ person }: { person: StaffOption }) {
  const facts = [
    ['职位', '-'],
    ['昵称', person.label],
    ['未交付', '-'],
  ];
  return (
    <View style={styles.row}>
      {facts.map(([label, value]) => (
        <Text key={label} numberOfLines={1} style={styles.value}>
          <Text style={styles.label}>{label}：</Text>
          {value}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  value: { ...text.small, flex: 1 },
  label: { color: color.secondary },
});
