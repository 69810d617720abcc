import { StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, radius, space, text } from '@/components/theme';

type Props = { label: string; onPress: () => void };

/** Adds quality items. It shares its row with another one. */
export function AddItemButton({ label, onPress }: Props) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.button}>
      <Icon name="a-tongyonga0xinzeng" size={14} color={color.primary} />
      <Text style={text.link}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    height: 44,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.primary,
    borderRadius: radius.m,
  },
});
