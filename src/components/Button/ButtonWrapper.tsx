import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color, fontSize, radius, space } from '@/components/theme';

/** The look only: a button that looks disabled still tells its presses. */
const looks = {
  primary: { face: color.primary, border: color.primary, label: color.white },
  default: { face: 'transparent', border: color.primary, label: color.primary },
  disabled: { face: color.border, border: '#d1d6e8', label: color.secondary },
};

type Props = ViewProps & {
  type?: keyof typeof looks;
  children?: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  /** A glyph before the label. */
  icon?: IconName;
  /** Laid over the face, to change its size or border. */
  btnStyle?: StyleProp<ViewStyle>;
};

export function ButtonWrapper({
  type = 'primary',
  children,
  onPress,
  icon,
  btnStyle,
  ...container
}: Props) {
  const { face, border, label } = looks[type];
  return (
    <View {...container}>
      <TouchableOpacity
        role="button"
        hitSlop={6}
        onPress={onPress}
        style={[styles.face, { backgroundColor: face, borderColor: border }, btnStyle]}
      >
        {icon && <Icon name={icon} size={15} color={label} style={styles.icon} />}
        <Text style={[styles.label, { color: label }]}>{children}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 32,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  icon: { marginRight: space.xs },
  label: { fontSize: fontSize.body },
});
