import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color, fontSize, radius, space } from '@/components/theme';

import { RunningLabel } from './RunningLabel';
import { SmallPressable } from './SmallPressable';

/** Only the look: a button of the type "disabled" can still be pressed if it has an `onPress`. */
const looks = {
  primary: { face: color.primary, border: color.primary, label: color.white },
  default: { face: 'transparent', border: color.primary, label: color.primary },
  disabled: { face: color.border, border: '#d1d6e8', label: color.secondary },
};

/** What a press does. A function from `useSubmit` also says, by `isRunning`, whether it is still at work. */
export type Press = ((event: GestureResponderEvent) => unknown) & { isRunning?: boolean };

type Props = ViewProps & {
  type?: keyof typeof looks;
  children?: ReactNode;
  onPress?: Press;
  /** Only for a submit that isn't handed over as it is: `onPress={() => save(id)}`. */
  isRunning?: boolean;
  /** A glyph before the label. */
  icon?: IconName;
  /** Laid over the face, to change its size or border. */
  btnStyle?: StyleProp<ViewStyle>;
};

export function ButtonWrapper({
  type = 'primary',
  children,
  onPress,
  isRunning,
  icon,
  btnStyle,
  ...container
}: Props) {
  const { face, border, label } = looks[type];
  const isBusy = isRunning ?? onPress?.isRunning;
  return (
    <View {...container}>
      <SmallPressable
        role="button"
        aria-busy={isBusy}
        disabled={!onPress}
        hitSlop={7}
        act={children}
        onPress={onPress}
        style={({ pressed }) => [
          styles.face,
          { backgroundColor: face, borderColor: border },
          btnStyle,
          pressed && styles.pressed,
        ]}
      >
        <RunningLabel isRunning={isBusy} color={label}>
          {icon && <Icon name={icon} size={15} color={label} style={styles.icon} />}
          <Text style={[styles.label, { color: label }]}>{children}</Text>
        </RunningLabel>
      </SmallPressable>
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
  pressed: { opacity: 0.6 },
  icon: { marginRight: space.xs },
  label: { fontSize: fontSize.body },
});
