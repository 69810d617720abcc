import { StyleSheet, type ColorValue } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, space } from '@/components/theme';
import { goBack } from '@/utils/goBack';

type Props = {
  /** A tap leaves the screen unless told otherwise. */
  onPress?: () => void;
  /** Shows a cross in place of the arrow. */
  isClose?: boolean;
  tint?: ColorValue;
};

/** The way out of a page, at the left end of its header. */
export function BackIcon({ onPress = goBack, isClose = false, tint = color.secondary }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={isClose ? '关闭' : '返回'}
      onPress={onPress}
      style={styles.touch}
    >
      <Icon name={isClose ? 'a-tongyongaRX' : 'a-jiantoua0zuojiantou'} size={20} color={tint} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // As wide as a finger, reaching to the edge of the screen; it takes up only the glyph's own width.
  touch: {
    justifyContent: 'center',
    width: 56,
    height: 56,
    marginLeft: -space.m,
    marginRight: -20,
    paddingLeft: space.m,
  },
});
