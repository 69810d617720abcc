import { StyleSheet } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color } from '@/components/theme';

type Props = {
  label: string;
  icon: IconName;
  isPrimary?: boolean;
  bottom: number;
  onFocus?: () => void;
  onPress: () => void;
};

/** Floats at the right edge of a list. */
export function RoundButton({ label, icon, isPrimary = false, bottom, ...press }: Props) {
  return (
    <SmallPressable
      role="button"
      aria-label={label}
      hitSlop={4}
      {...press}
      style={[styles.button, { bottom }, isPrimary && styles.primary]}
    >
      <Icon name={icon} size={20} color={isPrimary ? color.white : color.secondary} />
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: color.white,
    boxShadow: '0 2px 8px rgba(19, 21, 35, 0.16)',
  },
  primary: { backgroundColor: color.primary },
});
