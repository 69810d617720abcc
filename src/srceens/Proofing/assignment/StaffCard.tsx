import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { panel, space, text } from '@/components/theme';
import type { StaffOption } from '@/services/permissioncenter/amVirtualOrg';

import { StaffFacts } from './StaffFacts';

type Props = { person: StaffOption; isTicked: boolean; onPress: () => void };

/** Somebody who can be chosen. */
export function StaffCard({ person, isTicked, onPress }: Props) {
  return (
    <Pressable role="checkbox" aria-checked={isTicked} onPress={onPress} style={styles.card}>
      <Checkbox value={isTicked} isRound uncheckedStyle={styles.thin} />
      <View style={styles.texts}>
        <Text style={text.strong}>{person.userName}</Text>
        <StaffFacts person={person} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.m },
  thin: { borderWidth: 1 },
  texts: { flex: 1, gap: space.xs },
});
