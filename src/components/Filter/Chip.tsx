import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { color, radius, space, text } from '@/components/theme';

type Props = {
  label: string;
  isChosen: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

/** One of several choices that may stand together. */
export function Chip({ label, isChosen, onPress, style }: Props) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.chip, isChosen && styles.chosen, style]}
    >
      <Text numberOfLines={2} style={[styles.label, isChosen && styles.chosenLabel]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    paddingHorizontal: space.s,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  chosen: { backgroundColor: color.primaryTint },
  label: { ...text.body, lineHeight: 18, textAlign: 'center' },
  chosenLabel: { color: color.primary },
});
