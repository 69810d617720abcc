import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { color, radius } from '@/components/theme';

type Props = {
  value: boolean;
  /** Gets the opposite of `value`. Without it the box only shows whether what lies around it is picked. */
  onChange?: (value: boolean) => void;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
  checkedStyle?: StyleProp<ImageStyle>;
  uncheckedStyle?: StyleProp<ViewStyle>;
  imageSource?: ImageSourcePropType;
  /** A disc in place of the square: for rows of which some are picked. */
  isRound?: boolean;
};

export function Checkbox({
  value,
  onChange,
  'aria-label': label,
  style,
  checkedStyle,
  uncheckedStyle,
  isRound = false,
  imageSource = isRound
    ? require('../../../assets/checkbox_icon.png')
    : require('../../../assets/login/checkbox.png'),
}: Props) {
  const box = (
    <View aria-hidden={!onChange} style={style}>
      {value ? (
        <Image source={imageSource} style={[styles.mark, checkedStyle]} />
      ) : (
        <View style={[styles.mark, styles.empty, isRound && styles.round, uncheckedStyle]} />
      )}
    </View>
  );
  if (!onChange) return box;
  return (
    <Pressable
      role="checkbox"
      aria-checked={value}
      aria-label={label}
      onPress={() => onChange(!value)}
      style={styles.touch}
    >
      {box}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // 44 points for the finger, while the box takes up its own size only.
  touch: { padding: 14, margin: -14 },
  mark: { width: 16, height: 16 },
  empty: { borderWidth: 2, borderColor: color.secondary, borderRadius: radius.s },
  round: { borderRadius: 8 },
});
