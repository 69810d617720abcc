import { StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';

type Props = { title: string; onPress: () => void };

/** The title of a section that has a manual, which it opens. */
export function ManualTitle({ title, onPress }: Props) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.title}>
      <Text style={text.strong}>{title}</Text>
      <Icon name="shuomingshu" size={16} color={color.primary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: space.xs, height: 48 },
});
