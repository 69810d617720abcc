import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { pressedIf } from '@/components/Button/pressedIf';
import { color, fontSize, radius, space, text } from '@/components/theme';

const perRow = 4;

/** Choices side by side. Those of a second row are as wide as the ones above them. */
export function Tiles({ children }: { children: ReactNode[] }) {
  const rest = children.length > perRow ? children.length % perRow : 0;
  return (
    <View style={styles.tiles}>
      {children}
      {rest > 0 &&
        Array.from({ length: perRow - rest }, (_, place) => (
          <View key={place} style={styles.place} />
        ))}
    </View>
  );
}

type Props = {
  label: string;
  isActive: boolean;
  onPress: () => void;
  /** One of several that exclude each other: the chosen one has a mark. */
  isOnly?: boolean;
  /** A number in its corner. */
  count?: number;
};

export function Tile({ label, isActive, onPress, isOnly = false, count = 0 }: Props) {
  return (
    <Pressable
      role={isOnly ? 'radio' : 'button'}
      {...(isOnly ? { 'aria-checked': isActive } : pressedIf(isActive))}
      onPress={onPress}
      style={[
        styles.place,
        styles.tile,
        isActive && styles.active,
        isOnly && isActive && styles.chosen,
      ]}
    >
      <Text numberOfLines={2} style={[styles.label, isActive && styles.activeLabel]}>
        {label}
      </Text>
      {isOnly && isActive && (
        <Image source={require('../../../assets/proofing/chosen.png')} style={styles.mark} />
      )}
      <Count value={count} style={styles.corner} />
    </Pressable>
  );
}

/** How many there are, on a red ground. Nothing for none. */
export function Count({ value, style }: { value: number; style?: StyleProp<TextStyle> }) {
  return value > 0 && <Text style={[styles.count, style]}>{value}</Text>;
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, paddingBottom: space.m },
  place: { flexBasis: '22%', flexGrow: 1 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: space.xs,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: 'transparent',
    backgroundColor: color.background,
  },
  active: { backgroundColor: '#d4e3fe' },
  chosen: { borderColor: color.primary },
  label: { ...text.small, lineHeight: 16, textAlign: 'center' },
  activeLabel: { color: color.primary },
  mark: { position: 'absolute', top: -1, right: -1, width: 17, height: 40 },
  corner: { position: 'absolute', top: -6, right: -6 },
  count: {
    minWidth: 16,
    paddingHorizontal: space.xs,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: fontSize.small,
    lineHeight: 16,
    textAlign: 'center',
    color: color.white,
    backgroundColor: color.remove,
  },
});
